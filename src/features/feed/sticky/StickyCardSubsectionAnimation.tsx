import type { ReactNode } from "react";
import {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { ANIMATION_DURATION, ANIMATION_SOFT_DELAY } from "@/features/feed/sizes/stickyFeed";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { useStickyFeedCardContext } from "./stickyFeedContext";

interface Props {
  /** After the card has come into focus, in milliseconds. */
  delay: number;
  /** How far below its place it waits, in points. */
  yTranslation: number;
  startsInPlace: boolean;
  flexGrow?: number;
  children?: ReactNode;
}

/** A part of a card's content, which slides up into its place when the card comes into focus. */
export function StickyCardSubsectionAnimation({
  delay,
  yTranslation,
  startsInPlace,
  flexGrow,
  children,
}: Props) {
  const { isCurrentFocus } = useStickyFeedCardContext();
  const offset = useSharedValue(startsInPlace ? 0 : yTranslation);
  useAnimatedReaction(
    () => isCurrentFocus.get(),
    (isFocused, wasFocused) => {
      if (isFocused === !!wasFocused) return;
      offset.set(
        isFocused
          ? withDelay(delay, withTiming(0, { duration: ANIMATION_DURATION }))
          : withTiming(yTranslation, { duration: ANIMATION_SOFT_DELAY }),
      );
    },
  );
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <ReanimatedBox flexGrow={flexGrow} style={style}>
      {children}
    </ReanimatedBox>
  );
}
