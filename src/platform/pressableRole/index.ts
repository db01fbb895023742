import type { Ref } from "react";
import type { AccessibilityRole, HostInstance } from "react-native";

export interface PressableRole {
  ref?: Ref<HostInstance>;
  accessible?: boolean;
  /** Default "button". */
  accessibilityRole?: AccessibilityRole;
}

/** Spread the answer onto a pressable: it tells what it is, wherever it stands. */
export const usePressableRole = ({ accessibilityRole = "button", ...props }: PressableRole) => ({
  ...props,
  accessibilityRole,
});
