import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { useAnimatedStyle, useSharedValue, withSequence, withTiming } from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

/** A frame around the screen that flashes whenever the screen renders. */
export function UpdateHighlight() {
  const opacity = useSharedValue(0);
  // After each render.
  useEffect(() => {
    opacity.set(withSequence(withTiming(1, { duration: 0 }), withTiming(0, { duration: 400 })));
  });
  const flash = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return (
    <ReanimatedBox
      testID="UPDATE_HIGHLIGHT"
      pointerEvents="none"
      borderWidth={3}
      borderColor="border-critical"
      style={[StyleSheet.absoluteFill, flash]}
    />
  );
}
