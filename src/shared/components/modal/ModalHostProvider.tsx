import { type ReactNode, useCallback, useEffect } from "react";
import { useBackHandler } from "@/shared/components/keyboard/useBackHandler";
import { OverlayView } from "@/shared/components/small-views/OverlayView";
import { CoveredBackground } from "./CoveredBackground";
import { Modal } from "./Modal";
import { closeModal, forgetModals, openModals } from "./modalStack";
import { isCoveredByOther } from "./useCoverScreens";

/**
 * Draws the open modals over the app's screens. Stands once, inside every provider that their content may need;
 * toasts are drawn beside it, not in it, or they could not be reached while a modal is open.
 */
export function ModalHostProvider({ children }: { children: ReactNode }) {
  const modals = openModals.value;
  const top = modals.findLast(({ closing }) => !closing);
  useEffect(() => forgetModals, []);

  // Changes with the top modal, and so comes before the handlers of the screens beneath it.
  const pressBack = useCallback(() => {
    if (!top) return false;
    if (closeModal(top.key)) top.options.onBackButtonPress?.();
    return true;
  }, [top]);
  useBackHandler(pressBack);

  return (
    <>
      <CoveredBackground isCovered={Boolean(top) || isCoveredByOther.value}>{children}</CoveredBackground>
      {modals.length > 0 && (
        <OverlayView testID="ModalHost">
          {modals.map((modal) => (
            <Modal
              key={modal.key}
              modal={modal}
              isOnTop={!top || modal.key >= top.key}
              onAccessibilityEscape={pressBack}
            />
          ))}
        </OverlayView>
      )}
    </>
  );
}
