import { Box, Icon, ReanimatedBox } from "@app/minis-sdk";
import { useEffect } from "react";
import { Easing, useAnimatedStyle, useSharedValue, withSpring, withTiming } from "react-native-reanimated";

const fading = { duration: 100, easing: Easing.inOut(Easing.ease) };
const growing = { duration: 250, dampingRatio: 0.5 };

/** Springs up on a film that was stopped. */
export function PlaySign() {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0);
  useEffect(() => {
    opacity.set(withTiming(1, fading));
    scale.set(withSpring(1, growing));
  }, [opacity, scale]);
  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }));
  return (
    <ReanimatedBox style={style}>
      <Box padding="s" borderRadius="max" backgroundColor="backgrounds-overlay">
        <Icon name="play" size="l" color="foregrounds-contrasting" />
      </Box>
    </ReanimatedBox>
  );
}
