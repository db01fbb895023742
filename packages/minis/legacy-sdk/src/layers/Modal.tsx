import { Box, SheetHeader, useModal } from "@app/minis-sdk";
import { type ReadonlySignal, signal } from "@preact/signals-react";
import { type ReactNode, useEffect, useLayoutEffect } from "react";
import type { DimensionValue } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useActions, useConst } from "@/core/state/hooks";

export interface ModalProps {
  isOpen: boolean;
  /** The user wants it closed: set `isOpen` to false. */
  onDismiss: () => void;
  headerText?: string;
  /** In place of the title and its cross. */
  headerComponent?: ReactNode;
  maxHeight?: DimensionValue;
  children?: ReactNode;
}

/** A sheet at the mini's lower end that its owner opens and closes. Unlike those of `useSheet`, it is drawn anew with its owner. */
export function Modal({ isOpen, onDismiss, ...sheet }: ModalProps) {
  const showModal = useModal();
  const { send } = useActions(() => ({ onDismiss }));
  const drawn = useConst(() => signal<ReactNode>(null));
  useLayoutEffect(() => {
    drawn.value = <ModalSheet {...sheet} onDismiss={onDismiss} />;
  });
  useEffect(() => {
    if (!isOpen) return;
    const dismissModal = showModal(() => <Live content={drawn} />, { onDismiss: send.onDismiss });
    return () => dismissModal();
  }, [isOpen, showModal, drawn, send]);
  return null;
}

const Live = ({ content }: { content: ReadonlySignal<ReactNode> }) => content.value;

function ModalSheet({
  headerText,
  headerComponent,
  maxHeight,
  onDismiss,
  children,
}: Omit<ModalProps, "isOpen">) {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      backgroundColor="backgrounds-regular"
      borderTopLeftRadius="l"
      borderTopRightRadius="l"
      overflow="hidden"
      style={{ maxHeight, paddingBottom: bottom }}
    >
      {headerComponent ?? <SheetHeader headerText={headerText} onPressClose={onDismiss} />}
      {children}
    </Box>
  );
}
