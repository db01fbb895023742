/*
 * Draws a thin bar along the film's lower edge. Its fill follows a shared value through an
 * animated style, so progress needs no React render.
 */
import { Box, ReanimatedBox } from "@app/minis-legacy-sdk";
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated";

/** How much of the film has played, from 0 to 1. */
export function VideoProgress({ progress }: { progress: SharedValue<number> }) {
  // A progress of 0.25 becomes a width of 25%.
  const fillStyle = useAnimatedStyle(() => ({ width: `${progress.get() * 100}%` }));
  return (
    <Box
      pointerEvents="none"
      position="absolute"
      bottom={0}
      left={0}
      right={0}
      height={4}
      backgroundColor="progress-bar-empty"
    >
      <ReanimatedBox height={4} backgroundColor="foregrounds-contrasting" style={fillStyle} />
    </Box>
  );
}
