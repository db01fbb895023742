import { type ReadonlySignal, signal } from "@preact/signals-react";
import type { ReactNode } from "react";
import type { DismissModal, ModalOptions, RenderModal } from "./types";

export interface OpenModal {
  key: number;
  content: ReactNode;
  options: ModalOptions;
  /** Set once the modal is to close; it stays in the stack until it has left the screen. */
  closing?: Closing;
}

/** A swiped modal is on its way out already. */
export type Closing = "animated" | "at once" | "swiped";

const stack = signal<readonly OpenModal[]>([]);
let shown = 0;

/** The lowest first. */
export const openModals: ReadonlySignal<readonly OpenModal[]> = stack;

export function showModal(render: RenderModal, options: ModalOptions = {}): DismissModal {
  shown += 1;
  const key = shown;
  const dismissModal: DismissModal = (withAnimation) =>
    closeModal(key, withAnimation === false ? "at once" : "animated");
  const content = render(dismissModal);
  stack.value = [...stack.peek(), { key, content, options }];
  return dismissModal;
}

/** A modal that closes already, or has gone, is left alone. Answers whether this has closed it. */
export function closeModal(key: number, closing: Closing = "animated") {
  const isOpen = stack.peek().some((modal) => modal.key === key && !modal.closing);
  if (isOpen) stack.value = stack.peek().map((modal) => (modal.key === key ? { ...modal, closing } : modal));
  return isOpen;
}

export function dismissAllModals() {
  for (const { key } of stack.peek()) closeModal(key);
}

/** For the modal's view, when it has left the screen. */
export function removeModal(key: number) {
  const modal = stack.peek().find((each) => each.key === key);
  if (!modal) return;
  stack.value = stack.peek().filter((each) => each !== modal);
  modal.options.onDismiss?.();
}

/** The app starts anew; nobody is told. */
export function forgetModals() {
  stack.value = [];
}
