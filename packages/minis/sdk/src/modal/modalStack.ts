import { type ReadonlySignal, signal } from "@preact/signals-react";
import type { ReactNode } from "react";
import type { GestureResponderEvent, StyleProp, ViewStyle } from "react-native";
import type { SharedValue } from "react-native-reanimated";

/** Can be handed straight to `onPress`: only `false` closes without animation. */
export type DismissModal = (withAnimation?: boolean | GestureResponderEvent) => void;

export interface ModalOptions {
  /** How it comes in; "none" is for content that moves by itself. Default "slide". */
  animationType?: "slide" | "fade" | "none";
  /** Default true. */
  withAnimation?: boolean;
  /** Of the area over the whole mini in which the content stands, by default at the bottom. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Whether it can be dragged down to close it. Default true. */
  swipeToDismiss?: boolean;
  /** Whether it gives way a little when it is dragged up. */
  canDragUp?: boolean;
  /** How far its body is scrolled: a drag moves the modal only from the body's top on. */
  scrollOffset?: SharedValue<number>;
  /** Only listens: the modal closes by itself. */
  onSwipeDismiss?: () => void;
  /** Runs once, when the modal has gone, whatever closed it. */
  onDismiss?: () => void;
}

/** Renders once: what changes in a modal holds its own state. */
export type ShowModal = (
  render: (dismissModal: DismissModal) => ReactNode,
  options?: ModalOptions,
) => DismissModal;

/** A swiped modal is on its way out already. */
export type Closing = "animated" | "at once" | "swiped";

export interface OpenModal {
  id: string;
  content: ReactNode;
  options: ModalOptions;
  /** Set once the modal is to close; it stays in the stack until it has left the screen. */
  closing?: Closing;
}

export interface ModalStack {
  /** The lowest first. */
  modals: ReadonlySignal<readonly OpenModal[]>;
  showModal: ShowModal;
  /** A modal that closes already, or has gone, is left alone. */
  close: (id: string, closing: Closing) => void;
  /** For the modal's view, when it has left the screen. */
  remove: (id: string) => void;
}

let shown = 0;

/** The overlays of one mini. */
export function createModalStack(): ModalStack {
  const modals = signal<readonly OpenModal[]>([]);

  const close: ModalStack["close"] = (id, closing) => {
    modals.value = modals
      .peek()
      .map((modal) => (modal.id === id && !modal.closing ? { ...modal, closing } : modal));
  };

  return {
    modals,
    close,
    showModal(render, options = {}) {
      const id = String(shown);
      shown += 1;
      const dismissModal: DismissModal = (withAnimation = options.withAnimation) =>
        close(id, withAnimation === false ? "at once" : "animated");
      const content = render(dismissModal);
      modals.value = [...modals.peek(), { id, content, options }];
      return dismissModal;
    },
    remove(id) {
      const modal = modals.peek().find((each) => each.id === id);
      if (!modal) return;
      modals.value = modals.peek().filter((each) => each !== modal);
      modal.options.onDismiss?.();
    },
  };
}
