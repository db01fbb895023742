import { useCallback } from "react";
import { type AccessibilityRole, type HostInstance, TouchableOpacity } from "react-native";
import { ariaState } from "@/shared/components/accessibility/ariaState";
import { LIST_ITEM_DELAY, PRESSED_OPACITY, type TouchableProps } from "./types";
import "./pressKeys";

/** For roles that browsers don't know. */
const webRoles: { readonly [Role in AccessibilityRole]?: AccessibilityRole } = { togglebutton: "switch" };

/** @noUseSignals */
export function Touchable({
  ref,
  feedback = "opacity",
  androidOverrideFeedback,
  iosOverrideFeedback,
  activeOpacity = PRESSED_OPACITY,
  borderless,
  isListItem,
  accessible = true,
  accessibilityRole = "button",
  accessibilityState,
  onLongPress,
  ...props
}: TouchableProps) {
  // As a prop, the role would make a <button>, and cards with buttons inside are no valid HTML then.
  const isButton = accessible && (accessibilityRole === "button" || accessibilityRole === "imagebutton");
  const role = accessible && !isButton ? (webRoles[accessibilityRole] ?? accessibilityRole) : undefined;
  const setRef = useCallback(
    (view: HostInstance | null) => {
      if (isButton) (view as unknown as HTMLElement | null)?.setAttribute("role", "button");
      if (typeof ref === "function") return ref(view);
      if (ref) ref.current = view;
    },
    [ref, isButton],
  );
  return (
    <TouchableOpacity
      ref={setRef}
      // What only a finger needs is no stop of the tab key.
      focusable={accessible}
      accessibilityRole={role}
      activeOpacity={feedback === "none" ? 1 : activeOpacity}
      delayPressIn={isListItem ? LIST_ITEM_DELAY : undefined}
      {...ariaState(accessibilityState)}
      {...props}
      onLongPress={
        onLongPress &&
        ((event) => {
          if (event.nativeEvent.touches) ignoreEndOfTouch();
          onLongPress(event);
        })
      }
    />
  );
}

/** Some browsers send a click when the finger leaves: it would press what the long press has just opened. */
function ignoreEndOfTouch() {
  document.addEventListener("touchend", (event) => event.preventDefault(), { once: true, passive: false });
}
