import type { ReadonlySignal } from "@preact/signals-react";
import { useComputed, useSignalEffect } from "@preact/signals-react";
import { type ComponentProps, useCallback, useMemo } from "react";
import { useDerivedValue, useSharedValue } from "react-native-reanimated";
import { Feed } from "@/features/feed/list/Feed";
import { FeedRow } from "@/features/feed/list/FeedRow";
import { ITEM_HEIGHT, ITEM_HEIGHT_WITH_SPACING } from "@/features/feed/sizes/stickyFeed";
import { StickyFeedContext } from "@/features/feed/sticky/stickyFeedContext";
import type { FeedSection } from "@/features/feed/types";
import { StickyFeedCardProvider } from "./StickyFeedCardProvider";
import { getSnapOffsets } from "./snapOffsets";

interface Props extends ComponentProps<typeof Feed> {
  /** The user's deliveries stand above the cards. */
  hasOrderTrackingSection: ReadonlySignal<boolean>;
}

/** A feed of page-high cards, of which one at a time snaps into place. */
export function StickyFeed({ hasOrderTrackingSection, scrollY: givenScrollY, ...feed }: Props) {
  const ownScrollY = useSharedValue(0);
  const scrollY = givenScrollY ?? ownScrollY;
  const offsets = useComputed(() =>
    getSnapOffsets(feed.sections.value.length, hasOrderTrackingSection.value),
  );

  const firstVisible = useSharedValue(0);
  const furthest = useSharedValue(0);
  const snapOffsets = useSharedValue<readonly number[]>([]);
  const groupFirstSection = useSharedValue(false);
  useSignalEffect(() => {
    snapOffsets.set(offsets.value);
    groupFirstSection.set(hasOrderTrackingSection.value);
  });
  // After a refresh the cards play their intro again.
  useSignalEffect(() => {
    if (feed.refreshing?.value) furthest.set(0);
  });

  const currentIndex = useDerivedValue(() => firstVisible.get() + 1);
  const maxAnimatedIndex = useDerivedValue(() => Math.max(firstVisible.get(), furthest.get()) + 1);
  const context = useMemo(
    () => ({ currentIndex, maxAnimatedIndex, offset: scrollY, scrollY, groupFirstSection, snapOffsets }),
    [currentIndex, maxAnimatedIndex, scrollY, groupFirstSection, snapOffsets],
  );
  const noteVisible = useCallback(
    ({ viewableItems: [first] }: { viewableItems: { index: number }[] }) => {
      if (!first) return;
      firstVisible.set(first.index);
      furthest.set(Math.max(furthest.get(), first.index));
    },
    [firstVisible, furthest],
  );
  const { sectionPaddingBottomOverride } = feed;
  const renderRow = useCallback(
    ({ item, index }: { item: FeedSection; index: number }) => (
      <StickyFeedCardProvider index={index}>
        <FeedRow
          section={item}
          itemHeightOverride={ITEM_HEIGHT}
          sectionPaddingBottomOverride={sectionPaddingBottomOverride}
        />
      </StickyFeedCardProvider>
    ),
    [sectionPaddingBottomOverride],
  );

  return (
    <StickyFeedContext value={context}>
      <Feed
        {...feed}
        scrollY={scrollY}
        renderItem={renderRow}
        snapToOffsets={offsets.value}
        estimatedItemSize={ITEM_HEIGHT_WITH_SPACING}
        disableIntervalMomentum
        decelerationRate="fast"
        onViewableItemsChanged={noteVisible}
      />
    </StickyFeedContext>
  );
}
