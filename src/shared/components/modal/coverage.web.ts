import { useEffect, useLayoutEffect, useRef } from "react";
import type { HostInstance } from "react-native";
import { useConst } from "@/core/state/hooks";

const elementOf = (view: HostInstance | null) => view as unknown as HTMLElement | null;

/** What a modal covers takes no focus, so that the tab key stays inside the modal. */
export function useInert(isInert: boolean) {
  const ref = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    elementOf(ref.current)?.toggleAttribute("inert", isInert);
  }, [isInert]);
  return ref;
}

/** Moves the focus into what has just opened, and back when it has gone. */
export function useFocusInside() {
  const ref = useRef<HostInstance>(null);
  // Read while rendering: afterwards the covered page has lost its focus.
  const opener = useConst(() => document.activeElement as HTMLElement | null);
  useEffect(() => {
    const view = elementOf(ref.current);
    if (!view?.contains(document.activeElement)) view?.focus({ preventScroll: true });
    return () => opener?.focus({ preventScroll: true });
  }, [opener]);
  return ref;
}
