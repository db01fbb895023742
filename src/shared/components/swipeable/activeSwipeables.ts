import { computed, signal } from "@preact/signals-react";
import { useMemo } from "react";

/** A row that is swiped open. */
export interface SwipeableItem {
  /** Of the rows that share it, one at a time is open. */
  namespace: string;
  id: string;
  ref: { close: () => void };
}

const activeItems = signal<ReadonlyMap<string, SwipeableItem>>(new Map());

export function setActive(item: SwipeableItem) {
  const before = activeItems.peek().get(item.namespace);
  activeItems.value = new Map(activeItems.peek()).set(item.namespace, item);
  if (before && before.id !== item.id) before.ref.close();
}

/** Does nothing when another row has been opened since. */
export function setInactive({ namespace, id }: Pick<SwipeableItem, "namespace" | "id">) {
  if (activeItems.peek().get(namespace)?.id !== id) return;
  const items = new Map(activeItems.peek());
  items.delete(namespace);
  activeItems.value = items;
}

/** Whether the row is the open one of its namespace, as a signal. */
export const useIsSwipedOpen = (namespace: string, id: string) =>
  useMemo(() => computed(() => !!id && activeItems.value.get(namespace)?.id === id), [namespace, id]);
