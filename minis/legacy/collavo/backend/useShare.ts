import { share, useMinisParams, useReportInteraction } from "@app/minis-legacy-sdk";
import { TOVO } from "@app/minis-platform/partners";
import { useCallback } from "react";

interface SharedBoard {
  boardId: number;
  /** Stands before the link, in place of the usual words. */
  message?: string;
  title?: string;
  isPrivate?: boolean;
}

/** Shares the link of a board. Ends when the phone's sheet has closed, and never fails. */
export function useShare() {
  const { miniAppID } = useMinisParams();
  const reportInteraction = useReportInteraction();
  const shareBoard = useCallback(
    async ({ boardId, message, title = "", isPrivate = false }: SharedBoard) => {
      const report = (interactionType: string) =>
        reportInteraction({ interactionType, interactionValue: String(boardId) });
      const link = `${TOVO.web}/mini/${miniAppID}?external_id=${boardId}`;
      const words = message || `Check out this "${title}" board I made on Tovo`;
      try {
        if (await share({ message: `${words}: ${link}` })) {
          report("board_share_success");
          report(isPrivate ? "private_board_shared" : "public_board_shared");
        } else report("board_share_dismissed");
      } catch (error) {
        if (String(error).includes("User did not share")) report("board_share_dismissed");
        else console.error("Share error:", error);
      }
    },
    [miniAppID, reportInteraction],
  );
  return { shareBoard };
}
