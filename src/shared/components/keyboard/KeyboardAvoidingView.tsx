import type { ReactNode } from "react";
import type { StyleProp, ViewProps, ViewStyle } from "react-native";
import { KeyboardAvoidingView as PlatformView } from "@/platform/keyboard";

interface Props extends Pick<ViewProps, "pointerEvents"> {
  enabled?: boolean;
  behavior?: "height" | "padding";
  /** Points between the top of the screen and this view. */
  offset?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Around forms: their content moves out of the keyboard's way. */
export function KeyboardAvoidingView({
  enabled = true,
  behavior = "padding",
  offset,
  style,
  children,
  pointerEvents,
}: Props) {
  return (
    <PlatformView
      enabled={enabled}
      behavior={behavior}
      keyboardVerticalOffset={offset}
      pointerEvents={pointerEvents}
      style={[{ flex: 1 }, style]}
    >
      {children}
    </PlatformView>
  );
}
