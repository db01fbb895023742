import type { ReadonlySignal } from "@preact/signals-react";
import { useComputed } from "@preact/signals-react";
import { type ComponentProps, useCallback } from "react";
import { useSharedValue } from "react-native-reanimated";
import { Feed } from "@/features/feed/list/Feed";
import { FeedRow } from "@/features/feed/list/FeedRow";
import { ITEM_HEIGHT, ITEM_HEIGHT_WITH_SPACING } from "@/features/feed/sizes/stickyFeed";
import type { FeedSection } from "@/features/feed/types";
import { StickyFeedCardProvider } from "./StickyFeedCardProvider";
import { StickyFeedProvider } from "./StickyFeedProvider";
import { getSnapOffsets } from "./snapOffsets";
import { useReachedCards } from "./useReachedCards";

interface Props extends ComponentProps<typeof Feed> {
  /** The user's deliveries stand above the cards. */
  hasOrderTrackingSection: ReadonlySignal<boolean>;
  /** Of what scrolls away above the first card, in points. */
  heightAbove: ReadonlySignal<number>;
}

/** A feed of page-high cards, of which one at a time snaps into place. */
export function StickyFeed({ hasOrderTrackingSection, heightAbove, scrollY: givenScrollY, ...feed }: Props) {
  const ownScrollY = useSharedValue(0);
  const scrollY = givenScrollY ?? ownScrollY;
  const snapOffsets = useComputed(() =>
    getSnapOffsets(feed.sections.value.length, hasOrderTrackingSection.value).map(
      (offset) => offset + heightAbove.value,
    ),
  );
  const { noteVisible, ...reached } = useReachedCards(feed.refreshing);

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
    <StickyFeedProvider
      {...reached}
      scrollY={scrollY}
      groupFirstSection={hasOrderTrackingSection}
      snapOffsets={snapOffsets}
    >
      <Feed
        {...feed}
        scrollY={scrollY}
        renderItem={renderRow}
        snapToOffsets={[0, ...snapOffsets.value]}
        estimatedItemSize={ITEM_HEIGHT_WITH_SPACING}
        disableIntervalMomentum
        decelerationRate="fast"
        onViewableItemsChanged={noteVisible}
      />
    </StickyFeedProvider>
  );
}
