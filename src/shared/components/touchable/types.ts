import type { ReactNode, Ref } from "react";
import type {
  AccessibilityProps,
  GestureResponderEvent,
  HostInstance,
  Insets,
  StyleProp,
  ViewProps,
  ViewStyle,
} from "react-native";

/** "highlight" is a ripple on Android; elsewhere it dims like "opacity". */
export type TouchFeedback = "opacity" | "highlight" | "none";

export interface TouchableProps extends AccessibilityProps {
  ref?: Ref<HostInstance>;
  children?: ReactNode;
  onPress?: (event: GestureResponderEvent) => void;
  onLongPress?: (event: GestureResponderEvent) => void;
  onPressIn?: (event: GestureResponderEvent) => void;
  onPressOut?: (event: GestureResponderEvent) => void;
  /** For the `accessibilityActions`. */
  onAccessibilityAction?: ViewProps["onAccessibilityAction"];
  onLayout?: (event: {
    nativeEvent: { layout: { x: number; y: number; width: number; height: number } };
  }) => void;
  disabled?: boolean;
  /** Default: "highlight" on Android, "opacity" elsewhere. */
  feedback?: TouchFeedback;
  androidOverrideFeedback?: TouchFeedback;
  iosOverrideFeedback?: TouchFeedback;
  /** How far "opacity" dims. */
  activeOpacity?: number;
  /** The ripple may reach beyond the view: for icons without a background. */
  borderless?: boolean;
  /** Feedback waits a moment, so that scrolling a list does not flash its rows. */
  isListItem?: boolean;
  hitSlop?: number | Insets;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const LIST_ITEM_DELAY = 130;
export const PRESSED_OPACITY = 0.6;
