import { useEffect } from "react";
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

const duration = 300;
const PAUSE = 200;

/** Something goes on, or soon will. */
export function PulsingDot() {
  const size = useSharedValue(4);
  const opacity = useSharedValue(1);
  useEffect(() => {
    const pulse = (out: number, back: number) =>
      withRepeat(
        withSequence(
          withTiming(out, { duration, easing: Easing.out(Easing.ease) }),
          withDelay(PAUSE, withTiming(back, { duration, easing: Easing.ease })),
        ),
        -1,
        true,
      );
    size.set(pulse(6, 6));
    opacity.set(pulse(0.7, 1));
  }, [size, opacity]);
  const style = useAnimatedStyle(() => ({
    width: size.get(),
    height: size.get(),
    opacity: opacity.get(),
  }));
  return (
    <ReanimatedBox
      alignSelf="center"
      borderRadius="radius-max"
      backgroundColor="bg-fill-fixed-light"
      style={style}
    />
  );
}
