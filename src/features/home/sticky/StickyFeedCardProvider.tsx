import { type ReactNode, useMemo } from "react";
import { useAnimatedStyle, useDerivedValue } from "react-native-reanimated";
import { StickyFeedCardContext, useStickyFeedContext } from "@/features/feed/sticky/stickyFeedContext";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { cardLook, isCardFocused, isCardInView } from "./cardFocus";

/** Around one card of the sticky feed: tells it where the user is, and lets it leave gently. */
export function StickyFeedCardProvider({ index, children }: { index: number; children: ReactNode }) {
  const { currentIndex, maxAnimatedIndex, groupFirstSection, snapOffsets, scrollY } = useStickyFeedContext();
  const isCurrentFocus = useDerivedValue(() =>
    isCardFocused(index, {
      currentIndex: currentIndex.get(),
      maxAnimatedIndex: maxAnimatedIndex.get(),
      groupFirstSection: groupFirstSection.get(),
      scrollY: scrollY.get(),
    }),
  );
  const isInView = useDerivedValue(() => isCardInView(index, snapOffsets.get(), scrollY.get()));
  const style = useAnimatedStyle(() => {
    const { opacity, scale } = cardLook(index, snapOffsets.get(), groupFirstSection.get(), scrollY.get());
    return { opacity, transform: [{ scale }] };
  });
  const card = useMemo(() => ({ isCurrentFocus, isInView, index }), [isCurrentFocus, isInView, index]);
  return (
    <StickyFeedCardContext value={card}>
      <ReanimatedBox style={style}>{children}</ReanimatedBox>
    </StickyFeedCardContext>
  );
}
