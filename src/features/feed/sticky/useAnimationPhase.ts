import { useAnimatedReaction, useSharedValue, withDelay, withTiming } from "react-native-reanimated";
import {
  ANIMATION_DURATION,
  ANIMATION_INTRO_DISPLAY_TIME,
  ANIMATION_SOFT_DELAY,
} from "@/features/feed/sizes/stickyFeed";
import { useStickyFeedCardContext } from "./stickyFeedContext";

export const AnimationPhase = { Intro: 0, Content: 1 } as const;
export type AnimationPhase = (typeof AnimationPhase)[keyof typeof AnimationPhase];

interface Options {
  /** Where the card starts. */
  phase: AnimationPhase;
  /** The content always shows. */
  shouldOverride?: boolean;
}

/** Runs from the intro to the content each time the card comes into focus. */
export function useAnimationPhase({ phase, shouldOverride = false }: Options) {
  const { isCurrentFocus } = useStickyFeedCardContext();
  const value = useSharedValue<number>(shouldOverride ? AnimationPhase.Content : phase);

  useAnimatedReaction(
    () => isCurrentFocus.get(),
    (isFocused, wasFocused) => {
      if (shouldOverride || isFocused === !!wasFocused) return;
      if (!isFocused) {
        value.set(withTiming(AnimationPhase.Intro, { duration: ANIMATION_SOFT_DELAY }));
        return;
      }
      const duration = phase === AnimationPhase.Intro ? ANIMATION_INTRO_DISPLAY_TIME : ANIMATION_DURATION;
      value.set(withDelay(ANIMATION_SOFT_DELAY, withTiming(AnimationPhase.Content, { duration })));
    },
  );
  return value;
}
