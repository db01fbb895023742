import { type ReactNode, useEffect, useState } from "react";
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useOnValueChange } from "@/core/state/hooks";
import { ANIMATION_DURATION_SHORT } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";

const FADE = { duration: ANIMATION_DURATION_SHORT, easing: Easing.bezier(0.25, 0.1, 0.25, 1) };

/** Fades in as it comes. Once hidden it fades out, and then leaves its place to the others. */
export function FadingRow({ hide, children }: { hide: boolean; children: ReactNode }) {
  const visibility = useSharedValue(0);
  const [isGone, setGone] = useState(false);
  useOnValueChange(hide, () => setGone(false));
  useEffect(() => {
    visibility.set(
      withTiming(hide ? 0 : 1, FADE, (isFinished) => {
        if (isFinished && hide) scheduleOnRN(setGone, true);
      }),
    );
  }, [hide, visibility]);
  const style = useAnimatedStyle(() => ({ opacity: visibility.get() }));
  return isGone ? null : <ReanimatedBox style={style}>{children}</ReanimatedBox>;
}
