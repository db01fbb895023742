import type { Ref } from "react";
import type { AccessibilityRole, HostInstance } from "react-native";

export interface PressableRole {
  ref?: Ref<HostInstance>;
  accessible?: boolean;
  /** Default "button". */
  accessibilityRole?: AccessibilityRole;
}

/** How a control of this role tells that it is selected. */
export const selectedState = (_role: AccessibilityRole | undefined, isSelected: boolean | undefined) =>
  isSelected === undefined ? undefined : { "aria-selected": isSelected };

/** Spread the answer onto a pressable: it tells what it is, wherever it stands. */
export const usePressableRole = ({ accessibilityRole = "button", ...props }: PressableRole) => ({
  ...props,
  accessibilityRole,
});
