import { useCallback } from "react";
import type { AccessibilityRole, HostInstance } from "react-native";
import type { PressableRole } from "./index";

/** For roles that browsers don't know. */
const webRoles: { readonly [Role in AccessibilityRole]?: AccessibilityRole } = { togglebutton: "switch" };

/** Browsers keep "selected" to themselves where a role has another word for it. */
const selectedWords: { readonly [Role in AccessibilityRole]?: string } = {
  button: "aria-pressed",
  checkbox: "aria-checked",
  imagebutton: "aria-pressed",
  radio: "aria-checked",
};

export const selectedState = (role: AccessibilityRole = "button", isSelected: boolean | undefined) =>
  isSelected === undefined ? undefined : { [selectedWords[role] ?? "aria-selected"]: isSelected };

export function usePressableRole({ ref, accessible = true, accessibilityRole = "button" }: PressableRole) {
  // As a prop, the role would make a <button>, and cards with buttons inside are no valid HTML then.
  const isButton = accessible && (accessibilityRole === "button" || accessibilityRole === "imagebutton");
  const setRef = useCallback(
    (view: HostInstance | null) => {
      if (isButton) (view as unknown as HTMLElement | null)?.setAttribute("role", "button");
      if (typeof ref === "function") return ref(view);
      if (ref) ref.current = view;
    },
    [ref, isButton],
  );
  return {
    ref: setRef,
    // What only a finger needs is no stop of the tab key.
    focusable: accessible,
    ...(!accessible && ({ tabIndex: -1 } as const)),
    accessibilityRole:
      accessible && !isButton ? (webRoles[accessibilityRole] ?? accessibilityRole) : undefined,
  };
}
