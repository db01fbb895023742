import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import { FADE_ANIMATION } from "@/core/theme/motion";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { useTransitionState } from "../flow/flowState";

/** Most answers come sooner. */
const BEFORE_IT_SHOWS = 200;

/** Covers the onboarding's screens while the server is asked for the next step. */
export function OnboardingLoadingOverlay() {
  const { isLoading } = useTransitionState();
  const [isDrawn, setIsDrawn] = useState(isLoading);
  if (isLoading && !isDrawn) setIsDrawn(true);
  return isDrawn ? <Overlay isLoading={isLoading} onGone={() => setIsDrawn(false)} /> : null;
}

function Overlay({ isLoading, onGone }: { isLoading: boolean; onGone: () => void }) {
  const progress = useSharedValue(0);
  const style = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: interpolate(progress.get(), [0, 1], [1.05, 1]) }],
  }));

  const { send } = useActions(() => ({
    gone() {
      // The next answer may be waited for already.
      if (!isLoading) onGone();
    },
  }));
  useEffect(() => {
    if (isLoading) progress.set(withDelay(BEFORE_IT_SHOWS, withTiming(1, FADE_ANIMATION)));
    else progress.set(withTiming(0, FADE_ANIMATION, (isDone) => isDone && scheduleOnRN(send.gone)));
  }, [isLoading, progress, send]);

  return (
    <ReanimatedBox
      testID="OnboardingLoadingOverlay"
      backgroundColor="bg-fill"
      pointerEvents={isLoading ? "auto" : "none"}
      style={[StyleSheet.absoluteFill, style]}
    >
      <FullscreenSpinner />
    </ReanimatedBox>
  );
}
