import { TouchableOpacity } from "react-native";
import { usePressableRole } from "@/platform/pressableRole";
import { ariaState } from "@/shared/components/accessibility/ariaState";
import { LIST_ITEM_DELAY, PRESSED_OPACITY, type TouchableProps } from "./types";
import "./groupKeys";
import "./keepFocusInSight";
import "./pressKeys";

/** @noUseSignals */
export function Touchable({
  ref,
  feedback = "opacity",
  androidOverrideFeedback,
  iosOverrideFeedback,
  activeOpacity = PRESSED_OPACITY,
  borderless,
  isListItem,
  accessible,
  accessibilityRole,
  accessibilityState,
  accessibilityLabel,
  accessibilityValue: { text: value } = {},
  onLongPress,
  ...props
}: TouchableProps) {
  const role = usePressableRole({ ref, accessible, accessibilityRole });
  return (
    <TouchableOpacity
      {...role}
      activeOpacity={feedback === "none" ? 1 : activeOpacity}
      delayPressIn={isListItem ? LIST_ITEM_DELAY : undefined}
      {...ariaState(accessibilityState, accessibilityRole)}
      // Browsers keep the values of buttons to themselves.
      accessibilityLabel={
        accessibilityLabel && value ? `${accessibilityLabel}, ${value}` : accessibilityLabel
      }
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
