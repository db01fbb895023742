import { useCallback } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { useConst } from "@/core/state/hooks";
import { randomUUID } from "@/platform/random";
import type { ModalOptions, RenderModal } from "@/shared/components/modal/types";
import { useModal } from "@/shared/components/modal/useModal";
import { SheetCard, type SheetCardLook } from "./SheetCard";
import type { SheetFooterProps } from "./SheetFooter";
import type { SheetHeaderProps } from "./SheetHeader";

export interface SheetOptions extends Omit<ModalOptions, "modalId" | "containerStyle">, SheetCardLook {
  /** Without one there is no header, and no close button. */
  header?: SheetHeaderProps;
  footer?: SheetFooterProps;
}

interface UseSheetOptions {
  /** The sheet closes when the user goes to another page. */
  dismissOnNavigation?: boolean;
  /** Lets a high sheet cover the page's header, up to the safe area. */
  forceMaxHeightToSafeArea?: boolean;
}

/**
 * Gives the function that opens a bottom sheet and returns the one that closes it. The content reaches the card's
 * sides. It renders once, above the screen's own contexts: pass what it needs by closure, and what changes as a
 * signal.
 */
export function useSheet({ dismissOnNavigation = false, forceMaxHeightToSafeArea }: UseSheetOptions = {}) {
  const showModal = useModal();
  const { pageViewUuidSignal } = useCurrentPageData();
  const modalId = useConst(randomUUID);

  return useCallback(
    (render: RenderModal, options: SheetOptions = {}) => {
      const {
        header,
        footer,
        backgroundColor,
        containerStyle,
        contentsStyle,
        floatingFooter,
        onCancel,
        onlyShowCloseIcon,
        showCloseButton,
        cardPaddingBottom,
        ...modalOptions
      } = options;
      const openedOn = pageViewUuidSignal.peek();
      let stopWatching: (() => void) | undefined;

      const dismiss = showModal(
        (dismissModal) => (
          <SheetCard
            headerProps={header}
            footerProps={footer}
            backgroundColor={backgroundColor}
            containerStyle={containerStyle}
            contentsStyle={contentsStyle}
            floatingFooter={floatingFooter}
            onCancel={onCancel}
            onlyShowCloseIcon={onlyShowCloseIcon}
            showCloseButton={showCloseButton}
            cardPaddingBottom={cardPaddingBottom}
            useContentHeightFromContext={options.useContentHeightFromContext}
            forceMaxHeightToSafeArea={forceMaxHeightToSafeArea}
            isScrolled={options.avoidKeyboard}
            dismissModal={dismissModal}
          >
            {render(dismissModal)}
          </SheetCard>
        ),
        {
          modalId,
          ...modalOptions,
          onBackButtonPress() {
            onCancel?.();
            options.onBackButtonPress?.();
          },
          onBackdropPress() {
            onCancel?.();
            options.onBackdropPress?.();
          },
          onSwipeDismiss() {
            onCancel?.();
            options.onSwipeDismiss?.();
          },
          onDismiss() {
            stopWatching?.();
            options.onDismiss?.();
          },
        },
      );

      // Watched for each sheet, and not by the component: that may be gone before the page view changes.
      if (dismissOnNavigation) {
        stopWatching = pageViewUuidSignal.subscribe((current) => {
          if (current !== openedOn) dismiss();
        });
      }
      return () => dismiss();
    },
    [showModal, pageViewUuidSignal, modalId, dismissOnNavigation, forceMaxHeightToSafeArea],
  );
}
