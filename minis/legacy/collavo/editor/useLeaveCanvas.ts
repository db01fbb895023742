/*
 * Steps in when the user navigates away from a board with unsaved work, and keeps the navigation
 * action until the prompt is answered. Saving a draft or discarding then dispatches that action
 * again. Without a draft, saving leads on to the Publish screen instead, provided the board passes
 * validation. The returned object drives the prompt.
 */
import { useReportInteraction, useTovoActions } from "@app/minis-legacy-sdk";
import { type NavigationAction, usePreventRemove } from "@react-navigation/native";
import { useRef, useState } from "react";
import { useOutfitContext } from "../canvas/OutfitProvider";
import type { SavedBoard } from "../canvas/records";
import { useBoardValidation } from "../canvas/useBoardValidation";
import { useCanvasChangeTracker } from "../canvas/useCanvasChangeTracker";
import { useDraftSaving } from "../canvas/useDraftSaving";
import type { Saved } from "../types";
import { useAppNavigation } from "../useAppNavigation";

/** Holds the user back who leaves a board with unsaved work. Gives what the prompt needs. */
export function useLeaveCanvas({ draft, boardId }: Saved, savedBoard: SavedBoard | undefined) {
  const navigation = useAppNavigation();
  const { canvasItems, discard } = useOutfitContext();
  const { error } = useBoardValidation(canvasItems);
  const { showErrorToast } = useTovoActions();
  const hasChanged = useCanvasChangeTracker(savedBoard);
  const [showSaveDraftModal, setShowSaveDraftModal] = useState(false);
  // A ref is enough, since nothing drawn depends on the action; the modal has its own state.
  const heldBack = useRef<NavigationAction>(undefined);
  // A saved board holds the user back only once it differs from what was saved, a new one as soon
  // as a single item lies on it.
  usePreventRemove(savedBoard ? hasChanged : canvasItems.length > 0, ({ data: { action } }) => {
    // Publishing has seen to the board, and leads further back.
    if (!navigation.isFocused()) return navigation.dispatch(action);
    heldBack.current = action;
    setShowSaveDraftModal(true);
  });
  // Does nothing if no navigation was held back.
  const leave = () => heldBack.current && navigation.dispatch(heldBack.current);

  const reportInteraction = useReportInteraction();
  const { saveDraft, isSaving } = useDraftSaving();
  // With a boardId, "save" gives edit_mode_save_changes. Without one it gives
  // save_draft_modal_save_changes for a draft and save_draft_modal_save_new otherwise.
  const report = (choice: "save" | "discard") =>
    reportInteraction({
      interactionType: boardId
        ? `edit_mode_${choice}_changes`
        : `save_draft_modal_${choice}_${draft ? "changes" : "new"}`,
    });

  async function savePressed() {
    report("save");
    if (draft) {
      const isSaved = await saveDraft();
      // The prompt closes whether or not saving worked, but only a saved draft lets the user go.
      // After a failure they are still on the board with their work.
      setShowSaveDraftModal(false);
      if (isSaved) leave();
      return;
    }
    setShowSaveDraftModal(false);
    // Validation matters only on this path: a draft has returned above and may be saved
    // incomplete.
    if (error) void showErrorToast({ message: error });
    // There it gets its title.
    else navigation.navigate("Publish", { boardId });
  }
  function discardPressed() {
    report("discard");
    setShowSaveDraftModal(false);
    discard();
    leave();
  }
  return {
    visible: showSaveDraftModal,
    existingBoard: !!savedBoard,
    isSaving,
    onSavePress: () => void savePressed(),
    onDiscardPress: discardPressed,
    // While a draft is being saved the prompt can't be dismissed, as its outcome decides whether
    // the screen is left.
    onClose: () => !isSaving && setShowSaveDraftModal(false),
  };
}
