/** A browser moves the caret to the end of a text that is not quite as typed: puts it where it belongs. */
export function placeCaret({ target }: { target: unknown }, place: (caret: number) => number) {
  const input = target as HTMLInputElement;
  const caret = place(input.selectionStart ?? input.value.length);
  // React writes the new text as soon as the event is over.
  queueMicrotask(() => input.setSelectionRange(caret, caret));
}
