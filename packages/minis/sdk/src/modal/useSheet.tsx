import { type ReactNode, useCallback } from "react";
import type { DismissModal, ModalOptions } from "./modalStack";
import { Sheet, type SheetLook } from "./Sheet";
import { useModal } from "./useModal";

export interface SheetOptions extends SheetLook, Pick<ModalOptions, "swipeToDismiss"> {
  /** Runs once, when the sheet has gone, whatever closed it. */
  onCancel?: () => void;
}

/** Gives the function that opens a sheet. Its content renders once: what changes in it holds its own state. */
export function useSheet() {
  const showModal = useModal();
  return useCallback(
    (
      render: (dismissModal: DismissModal) => ReactNode,
      { onCancel, swipeToDismiss, ...look }: SheetOptions = {},
    ): DismissModal =>
      showModal(
        (dismissModal) => (
          <Sheet {...look} dismissModal={() => dismissModal()}>
            {render(dismissModal)}
          </Sheet>
        ),
        { animationType: "none", swipeToDismiss, onDismiss: () => onCancel?.() },
      ),
    [showModal],
  );
}
