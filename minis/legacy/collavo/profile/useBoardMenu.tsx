/*
 * Returns a callback that opens a sheet for one grid item and wires its entries to sharing,
 * editing, privacy and deletion. The item's `draft` splits the paths: drafts go to the caller's
 * `deleteDraft`, published boards to the shared board actions. Deletion passes through an alert
 * first.
 */
import { showAlert, useSheet } from "@app/minis-legacy-sdk";
import { useCallback } from "react";
import { useShare } from "../backend/useShare";
import type { Draft } from "../board";
import { useBoardActions } from "../feed/BoardsProvider";
import { SheetTitle } from "../SheetTitle";
import { useAppNavigation } from "../useAppNavigation";
import { ProfileBottomSheet } from "./ProfileBottomSheet";
import type { GridItem } from "./types";

interface Options {
  deleteDraft?: (draft: Draft) => void;
  /** Leaves the page of a published one that the user deletes. */
  leave?: () => void;
}

/** Gives what opens the sheet with all that the user can do with one of their boards. */
export function useBoardMenu({ deleteDraft, leave }: Options) {
  const showSheet = useSheet();
  const navigation = useAppNavigation();
  const { shareBoard } = useShare();
  const { setPrivate, deleteBoard } = useBoardActions();

  return useCallback(
    ({ board_id: boardId, title, private: isPrivate, draft }: GridItem) => {
      // A draft returns early, so `leave` runs for published boards alone. It comes before
      // `deleteBoard`, so the page is asked to go before its board does.
      const remove = () => {
        if (draft) return deleteDraft?.(draft);
        leave?.();
        void deleteBoard(boardId);
      };
      // The sheet takes a component for its header, not an element, so the title is bound in a
      // closure.
      const Title = () => <SheetTitle text={title} />;
      showSheet(
        (dismiss) => {
          // Wraps an action so that the sheet is dismissed before the alert, the share dialog or
          // the next screen is asked for.
          const then = (act: () => void) => () => {
            dismiss();
            act();
          };
          // A draft gets the share and privacy handlers too, but `isDraft` together with
          // `onEditPress` keeps those entries off the sheet. They must stay off, for `boardId` is
          // then a draft's id.
          return (
            <ProfileBottomSheet
              isDraft={!!draft}
              isPrivate={isPrivate}
              onSharePress={then(() => void shareBoard({ boardId, title, isPrivate }))}
              onEditPress={then(() => navigation.navigate("Canvas", draft ? { draft } : { boardId }))}
              onTogglePrivacyPress={then(() => void setPrivate(boardId, !isPrivate))}
              onDeletePress={then(() =>
                showAlert({
                  title: draft ? "Delete this draft?" : "Delete this board?",
                  message: "It can’t be brought back.",
                  buttons: [
                    { text: "Cancel", style: "cancel" },
                    { text: "Delete", style: "destructive", onPress: remove },
                  ],
                }),
              )}
            />
          );
        },
        { HeaderComponent: Title },
      );
    },
    [showSheet, navigation, shareBoard, setPrivate, deleteBoard, deleteDraft, leave],
  );
}
