import type { AccessibilityState } from "react-native";

/** The browser knows a control's state only by these names. */
export function ariaState(state: AccessibilityState | undefined) {
  if (!state) return undefined;
  const { disabled, selected, checked, busy, expanded } = state;
  return {
    "aria-disabled": disabled,
    "aria-selected": selected,
    "aria-checked": checked,
    "aria-busy": busy,
    "aria-expanded": expanded,
  };
}
