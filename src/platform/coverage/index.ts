import { type RefObject, useEffect, useRef } from "react";
import { AccessibilityInfo, type HostInstance } from "react-native";

/** On phones `hideFromAccessibility` says it all. */
export const useInert = (_isInert: boolean): RefObject<HostInstance | null> | undefined => undefined;

/** For what browsers open by a key. */
export const focusFirstButton = (_view: HostInstance | null | undefined) => undefined;

/** On phones nothing is focused by a press. */
export const leaveFocusOutside = (_view: HostInstance | null) => undefined;

/** Phones see to it themselves. */
export const useFocusAgain = (_isShown: boolean) => undefined;

/** Brings the screen reader into what has just opened. */
export function useFocusInside() {
  const ref = useRef<HostInstance>(null);
  useEffect(() => {
    if (ref.current) AccessibilityInfo.sendAccessibilityEvent(ref.current, "focus");
  }, []);
  return ref;
}
