import { type Signal, signal } from "@preact/signals-react";
import { useCallback, useSyncExternalStore } from "react";

/**
 * The named in-memory slots. A room that owns a type for its slot adds it here by name:
 *
 *     declare module "@/core/state/sharedState" {
 *       interface SharedSlots { toastDescription: ToastDescription | null }
 *     }
 */
export interface SharedSlots {
  // Start and links
  appBootNavigationCompleted: boolean | undefined;
  bootAsset: { image?: { url?: string | null } | null; videoUrl?: string | null } | undefined;
  deactivateSheets: boolean;
  didLaunchViaDeeplink: boolean;
  deepLink: string | undefined;
  storedDeepLink: { deepLink: string; skipOnboarding: boolean };
  // Sign-in
  forceRefreshAppCheckToken: boolean;
  emailVerificationToken: string | undefined;
  buyerTokenOrderId: string | undefined;
  shortBuyerToken: string | undefined;
  isBrandedOnboardingTransitionVisible: boolean;
  // Features
  dismissedConnectEmailDuringSession: boolean;
  fromTovoPromise: string | undefined;
}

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
