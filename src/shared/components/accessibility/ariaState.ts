import type { AccessibilityRole, AccessibilityState } from "react-native";
import { selectedState } from "@/platform/pressableRole";

/** The browser knows a control's state only by these names. */
export function ariaState(state: AccessibilityState | undefined, role?: AccessibilityRole) {
  if (!state) return undefined;
  const { disabled, selected, checked, busy, expanded } = state;
  return {
    "aria-disabled": disabled,
    "aria-checked": checked,
    "aria-busy": busy,
    "aria-expanded": expanded,
    ...(checked === undefined && selectedState(role, selected)),
  };
}
