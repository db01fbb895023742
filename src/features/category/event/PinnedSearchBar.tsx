import { useState } from "react";
import {
  cancelAnimation,
  type DerivedValue,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { FakeInput } from "@/features/search/FakeInput";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { MOVE } from "./shoppingEventMotion";

interface Props {
  isPinned: DerivedValue<boolean>;
  /** Where it stands, in points. */
  top: SharedValue<number>;
  onPress: () => void;
}

/** The search input under the navigation header, once the feed's own has come to that place. */
export function PinnedSearchBar({ isPinned, top, onPress }: Props) {
  const [isShown, setIsShown] = useState(false);
  const progress = useSharedValue(0);
  useAnimatedReaction(
    () => isPinned.get(),
    (isNowPinned, wasPinned) => {
      if (isNowPinned === (wasPinned ?? false)) return;
      scheduleOnRN(setIsShown, isNowPinned);
      cancelAnimation(progress);
      progress.set(withTiming(isNowPinned ? 1 : 0, MOVE));
    },
  );
  const style = useAnimatedStyle(() => ({
    top: top.get(),
    opacity: progress.get(),
    pointerEvents: progress.get() > 0 ? "auto" : "none",
  }));
  return (
    <ReanimatedBox
      position="absolute"
      left={0}
      right={0}
      backgroundColor="bg-fill"
      style={style}
      {...hideFromAccessibility(!isShown)}
    >
      <FakeInput onPress={onPress} />
    </ReanimatedBox>
  );
}
