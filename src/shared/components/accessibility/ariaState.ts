import type { AccessibilityRole, AccessibilityState } from "react-native";

/** What "selected" is called in a browser; anything else hides it. */
const selectedNames: { readonly [Role in AccessibilityRole]?: string } = {
  button: "aria-pressed",
  checkbox: "aria-checked",
  radio: "aria-checked",
  tab: "aria-selected",
};

/** The browser knows a control's state only by these names. */
export function ariaState(state: AccessibilityState | undefined, role: AccessibilityRole = "button") {
  if (!state) return undefined;
  const { disabled, selected, checked, busy, expanded } = state;
  const selectedName = selectedNames[role];
  return {
    ...(selectedName && { [selectedName]: selected }),
    "aria-disabled": disabled,
    ...(checked !== undefined && { "aria-checked": checked }),
    "aria-busy": busy,
    "aria-expanded": expanded,
  };
}
