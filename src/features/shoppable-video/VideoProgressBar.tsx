import { StyleSheet, View } from "react-native";
import Animated, { Easing, type SharedValue, useAnimatedStyle, withTiming } from "react-native-reanimated";

/** From one report of the player to the next. */
const STEP = { duration: 250, easing: Easing.linear };

/** The line at the bottom of a playing video, filled from 0 to 1. */
export function VideoProgressBar({ progress }: { progress: SharedValue<number> }) {
  const fillStyle = useAnimatedStyle(() => ({ width: withTiming(`${progress.get() * 100}%`, STEP) }));
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, fillStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 0,
    height: 4,
    pointerEvents: "none",
    backgroundColor: "rgba(255, 255, 255, 0.2)",
  },
  fill: { height: 4, backgroundColor: "white" },
});
