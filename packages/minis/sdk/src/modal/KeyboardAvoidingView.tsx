import type { ComponentProps } from "react";
import { StyleSheet, View } from "react-native";
import { KeyboardAvoidingView as PlatformView } from "@/platform/keyboard";

/** Around forms: their content moves out of the keyboard's way, wherever on the screen it stands. */
export const KeyboardAvoidingView = ({
  style,
  pointerEvents,
  ...props
}: ComponentProps<typeof PlatformView>) => (
  <View pointerEvents={pointerEvents} style={styles.filling}>
    <PlatformView
      behavior="padding"
      automaticOffset
      {...props}
      pointerEvents={pointerEvents}
      style={[styles.filling, style]}
    />
  </View>
);

const styles = StyleSheet.create({ filling: { flex: 1 } });
