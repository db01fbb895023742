import { Platform, Pressable, TouchableOpacity } from "react-native";
import { useRowActions } from "@/shared/components/accessibility/rowActions";
import { useTheme } from "@/shared/components/theme/theme";
import { LIST_ITEM_DELAY, PRESSED_OPACITY, type TouchableProps } from "./types";

/**
 * The pressable around anything that is not a button of its own. Give it a label, unless its texts say it all.
 *
 * @noUseSignals
 */
export function Touchable({
  feedback = Platform.OS === "android" ? "highlight" : "opacity",
  androidOverrideFeedback,
  iosOverrideFeedback,
  activeOpacity = PRESSED_OPACITY,
  borderless,
  isListItem,
  ...props
}: TouchableProps) {
  const { colors } = useTheme();
  const actions = useRowActions(props);
  const shown = (Platform.OS === "android" ? androidOverrideFeedback : iosOverrideFeedback) ?? feedback;
  const delay = isListItem ? LIST_ITEM_DELAY : undefined;

  if (Platform.OS === "android" && shown === "highlight") {
    const color = colors["bg-overlay-highlight-hover"];
    return (
      <Pressable
        accessibilityRole="button"
        android_ripple={{ color, borderless, foreground: true }}
        unstable_pressDelay={delay}
        {...props}
        {...actions}
      />
    );
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={shown === "none" ? 1 : activeOpacity}
      delayPressIn={delay}
      {...props}
      {...actions}
    />
  );
}
