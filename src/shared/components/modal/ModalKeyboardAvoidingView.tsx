import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";

interface Props {
  /** 0 while the keyboard is closed, minus its height while it is open. */
  keyboardAnimatedState: SharedValue<number>;
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A column over the whole screen that rides up with the keyboard. */
export function ModalKeyboardAvoidingView({ keyboardAnimatedState, containerStyle, children }: Props) {
  const risingStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: keyboardAnimatedState.get() }],
  }));
  return (
    <Animated.View
      style={[{ flex: 1, justifyContent: "flex-end" }, containerStyle, risingStyle]}
      pointerEvents="box-none"
    >
      {children}
    </Animated.View>
  );
}
