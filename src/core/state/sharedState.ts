import { type Signal, signal } from "@preact/signals-react";
import { useCallback, useSyncExternalStore } from "react";

/**
 * The named in-memory slots. The room that owns a slot adds it here by name:
 *
 *     declare module "@/core/state/sharedState" {
 *       interface SharedSlots { toastDescription: ToastDescription | null }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by the rooms that own the slots.
export interface SharedSlots {}

type SlotName = keyof SharedSlots;

const slots = new Map<string, Signal<unknown>>();

/** The slot itself, for code outside components; the first caller's initial value counts. */
export function sharedSlot<Name extends SlotName>(name: Name, initial: SharedSlots[Name]) {
  let slot = slots.get(name);
  if (!slot) {
    slot = signal<unknown>(initial);
    slots.set(name, slot);
  }
  return slot as Signal<SharedSlots[Name]>;
}

/** Reads a slot and re-renders with it. A writer that never reads takes `useSharedStateSetter`. */
export function useSharedState<Name extends SlotName>(name: Name, initial: SharedSlots[Name]) {
  const slot = sharedSlot(name, initial);
  const subscribe = useCallback((changed: () => void) => slot.subscribe(changed), [slot]);
  const value = useSyncExternalStore(
    subscribe,
    () => slot.peek(),
    () => slot.peek(),
  );
  return { value, ...useSharedStateSetter(name, initial) };
}

export function useSharedStateSetter<Name extends SlotName>(name: Name, initial: SharedSlots[Name]) {
  const slot = sharedSlot(name, initial);
  const setValue = useCallback(
    (value: SharedSlots[Name]) => {
      slot.value = value;
    },
    [slot],
  );
  return { setValue };
}
