import { useEffect } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import type { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";

interface Reported {
  shown: InteractionType;
  /** The campaign's handle, or the promotion's id. */
  claimed: string;
  /** Of a refusal. */
  errorCode?: string;
}

/** Reports that a claim's sheet shows, and gives what reports the rest of it. */
export function useReportClaimSheet({ shown, claimed, errorCode }: Reported) {
  const { reportEvent } = useQuillet();
  const { send } = useActions(() => ({
    report: (interactionType: InteractionType) =>
      reportEvent({
        type: "interaction",
        interactionType,
        interactionValue: claimed,
        uiComponentDescription: errorCode,
      }),
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another claim or refusal is another sheet.
  useEffect(() => send.report(shown), [shown, claimed, errorCode, send]);
  return send.report;
}
