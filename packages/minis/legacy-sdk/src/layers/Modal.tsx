import {
  Box,
  type BoxProps,
  HEADER_BORDER_RADIUS,
  HEADER_HEIGHT,
  HEADER_ICON_LEFT_BOUNDING_BOX,
  HEADER_ICON_RIGHT_BOUNDING_BOX,
  SheetHeader,
  SheetHeaderForeground,
  useMinisDimensions,
  useModal,
  useSafeAreaInsets,
} from "@app/minis-sdk";
import type { ReadonlySignal } from "@preact/signals-react";
import { type ReactNode, useEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { useLive } from "./useLive";

export {
  HEADER_HEIGHT as MODAL_HEADER_HEIGHT,
  HEADER_ICON_LEFT_BOUNDING_BOX as MODAL_HEADER_ICON_LEFT_BOUNDING_BOX,
  HEADER_ICON_RIGHT_BOUNDING_BOX as MODAL_HEADER_ICON_RIGHT_BOUNDING_BOX,
};

interface ModalLook {
  headerText?: string;
  /** In place of the header with `headerText` and the cross. */
  headerComponent?: ReactNode;
  /** "overlay": the header lies on the content. */
  headerLayoutVariant?: "default" | "overlay";
  /** In points, or as a share of the mini's height such as "90%". */
  maxHeight?: number | `${number}%`;
  children?: ReactNode;
}

export interface ModalProps extends ModalLook {
  isOpen: boolean;
  /** The user has closed it: set `isOpen` to false. */
  onDismiss?: () => void;
}

/**
 * A card that comes up from below, over all of the mini, while `isOpen` is true. Its children can change, but they
 * stand above the mini's own contexts: give them what they need as props.
 */
export function Modal({ isOpen, onDismiss, ...look }: ModalProps) {
  const showModal = useModal();
  // On its way out it shows what it did before.
  const shown = useLive<ModalLook>(look, isOpen);
  const { send } = useActions(() => ({ dismissed: () => onDismiss?.() }));
  useEffect(() => {
    if (!isOpen) return;
    let isWanted = true;
    const dismissModal = showModal((dismiss) => <ModalCard shown={shown} onPressClose={() => dismiss()} />, {
      onDismiss: () => isWanted && send.dismissed(),
    });
    return () => {
      isWanted = false;
      dismissModal();
    };
  }, [isOpen, shown, showModal, send]);
  return null;
}

interface ModalCardProps {
  shown: ReadonlySignal<ModalLook>;
  onPressClose: () => void;
}

function ModalCard({ shown, onPressClose }: ModalCardProps) {
  const { headerText, headerComponent, headerLayoutVariant, maxHeight = "100%", children } = shown.value;
  const { height } = useMinisDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const wanted = typeof maxHeight === "number" ? maxHeight : (height * Number.parseFloat(maxHeight)) / 100;
  const isOverlay = headerLayoutVariant === "overlay";
  const header = { headerText, onPressClose };
  return (
    <Box
      flexShrink={1}
      maxHeight={Math.min(wanted, height - top)}
      overflow="hidden"
      borderTopLeftRadius={HEADER_BORDER_RADIUS}
      borderTopRightRadius={HEADER_BORDER_RADIUS}
      backgroundColor="backgrounds-regular"
      style={{ paddingBottom: bottom }}
    >
      {headerComponent ?? (!isOverlay && <SheetHeader {...header} />)}
      <Box flexShrink={1}>{children}</Box>
      {!headerComponent && isOverlay && (
        <Box position="absolute" top={0} left={0} right={0} height={HEADER_HEIGHT} pointerEvents="box-none">
          <SheetHeaderForeground {...header} />
        </Box>
      )}
    </Box>
  );
}

/** Keeps clear of the icons in the corners of a modal's header. */
export const ModalSafeArea = ({ style, ...props }: BoxProps) => (
  <Box {...props} style={[styles.safeArea, style]} />
);

const styles = {
  safeArea: {
    minHeight: HEADER_HEIGHT,
    marginLeft: HEADER_ICON_LEFT_BOUNDING_BOX.width,
    marginRight: HEADER_ICON_RIGHT_BOUNDING_BOX.width,
  },
} as const;
