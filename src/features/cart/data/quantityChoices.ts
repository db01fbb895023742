import { computed, signal } from "@preact/signals-react";
import { useMemo } from "react";

// What the user has chosen for a line and the server hasn't confirmed yet. It stands here, not in the line's view: a
// list reuses its rows, and the button that pays must know that a choice waits.

const choices = signal<ReadonlyMap<string, number>>(new Map());

interface Line {
  timer?: ReturnType<typeof setTimeout>;
  isSending: boolean;
}
const lines = new Map<string, Line>();

/** Milliseconds: presses in a row are sent as one. */
export const QUANTITY_CHANGE_DEBOUNCE_DURATION = 400;

export const chosenQuantity = (lineId: string) => choices.value.get(lineId);

/** True from the press on "remove" until the server has taken the line out, or refused to. */
export const useIsBeingRemoved = (lineId: string) =>
  useMemo(() => computed(() => choices.value.get(lineId) === 0), [lineId]).value;

export const hasWaitingChoice = (cartLines: readonly { id: string }[]) =>
  cartLines.some(({ id }) => choices.value.has(id));

/**
 * Shows a quantity at once and sends it after a while: one request a line at a time, the newest choice last. `send` must
 * not reject; when it ends, the line shows again what the server has.
 */
export function chooseQuantity(
  lineId: string,
  quantity: number,
  send: (quantity: number) => Promise<unknown>,
  delay = QUANTITY_CHANGE_DEBOUNCE_DURATION,
) {
  const line = lines.get(lineId) ?? { isSending: false };
  lines.set(lineId, line);
  choices.value = new Map(choices.peek()).set(lineId, quantity);
  clearTimeout(line.timer);
  line.timer = setTimeout(() => {
    line.timer = undefined;
    if (!line.isSending) void sendNewest(lineId, line, send);
  }, delay);
}

async function sendNewest(lineId: string, line: Line, send: (quantity: number) => Promise<unknown>) {
  line.isSending = true;
  let sent: number | undefined;
  const newest = () => choices.peek().get(lineId);
  while (line.timer === undefined && newest() !== undefined && newest() !== sent) {
    sent = newest() as number;
    await send(sent);
  }
  line.isSending = false;
  // A choice made meanwhile has its own timer.
  if (line.timer !== undefined) return;
  lines.delete(lineId);
  const left = new Map(choices.peek());
  left.delete(lineId);
  choices.value = left;
}
