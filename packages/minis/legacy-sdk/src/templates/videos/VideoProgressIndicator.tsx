import { Box, ReanimatedBox } from "@app/minis-sdk";
import { StyleSheet } from "react-native";
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated";

/** How much of a film has played. */
export function VideoProgressIndicator({ currentProgress }: { currentProgress: SharedValue<number> }) {
  const fillStyle = useAnimatedStyle(() => ({ width: `${currentProgress.get() * 100}%` }));
  return (
    <Box width="100%" height={4}>
      <Box opacity={0.5} backgroundColor="progress-bar-empty" style={StyleSheet.absoluteFill} />
      <ReanimatedBox
        testID="progress-indicator"
        height={4}
        backgroundColor="foregrounds-contrasting"
        style={fillStyle}
      />
    </Box>
  );
}
