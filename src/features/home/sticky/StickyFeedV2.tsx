import { type ReadonlySignal, signal, useComputed, useSignal, useSignalEffect } from "@preact/signals-react";
import { type ComponentProps, useCallback } from "react";
import { useDerivedValue, useSharedValue } from "react-native-reanimated";
import { Feed } from "@/features/feed/list/Feed";
import { FeedRow } from "@/features/feed/list/FeedRow";
import { ITEM_HEIGHT_WITH_SPACING, ITEM_SPACING } from "@/features/feed/sizes/stickyFeed";
import type { FeedSection } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { StickyFeedCardProvider } from "./StickyFeedCardProvider";
import { StickyFeedProvider } from "./StickyFeedProvider";
import { type RowsInView, useReachedCards } from "./useReachedCards";
import { useStickyFeedScrolling } from "./useStickyFeedScrolling";

const neverGrouped = signal(false);

interface Props extends ComponentProps<typeof Feed> {
  /** The model names of the sections that stand above the cards. */
  stickyFeedStaticSectionHandles: ReadonlySignal<readonly string[]>;
}

/** A feed whose cards fill the list: some sections of their own height, then one page after another. */
export function StickyFeedV2({
  stickyFeedStaticSectionHandles,
  sections,
  scrollY: givenScrollY,
  headerComponent,
  containerTopPadding = 0,
  ...feed
}: Props) {
  const ownScrollY = useSharedValue(0);
  const scrollY = givenScrollY ?? ownScrollY;
  const windowSize = useSignal(ITEM_HEIGHT_WITH_SPACING);
  const scrolling = useStickyFeedScrolling({ windowSize, stickyFeedStaticSectionHandles, sections });
  const { topItems, cardItems, topSectionHeight, snapOffsets, onResetOffsets } = scrolling;
  const { noteVisible, ...reached } = useReachedCards(feed.refreshing);

  // For the cards the feed begins below what stands above them.
  const heightAbove = useSharedValue(0);
  useSignalEffect(() => heightAbove.set(topSectionHeight.value));
  const cardOffsets = useComputed(() => snapOffsets.value.map((offset) => offset - topSectionHeight.value));
  const cardScrollY = useDerivedValue(() => scrollY.get() - heightAbove.get());

  const { onViewableItemsChanged } = scrolling;
  const noteRows = useCallback(
    (rows: RowsInView) => {
      noteVisible(rows);
      onViewableItemsChanged(rows);
    },
    [noteVisible, onViewableItemsChanged],
  );
  const pageHeight = windowSize.value;
  const renderPage = useCallback(
    ({ item, index }: { item: FeedSection; index: number }) => (
      <StickyFeedCardProvider index={index}>
        <Box height={pageHeight} overflow="hidden">
          <FeedRow section={item} itemHeightOverride={pageHeight - ITEM_SPACING} />
        </Box>
      </StickyFeedCardProvider>
    ),
    [pageHeight],
  );

  return (
    <StickyFeedProvider
      {...reached}
      scrollY={cardScrollY}
      groupFirstSection={neverGrouped}
      snapOffsets={cardOffsets}
    >
      <Box
        flex={1}
        onLayout={({ nativeEvent }) => {
          const { height } = nativeEvent.layout;
          // A covered screen has none, and the list would never end to lay out pages of no height.
          if (height > 0) windowSize.value = height;
        }}
      >
        <Feed
          {...feed}
          sections={cardItems}
          scrollY={scrollY}
          removeHeaderPadding
          headerComponent={
            <Box
              style={{ paddingTop: containerTopPadding }}
              onLayout={({ nativeEvent }) => {
                topSectionHeight.value = nativeEvent.layout.height;
              }}
            >
              {headerComponent}
              {topItems.value.map((section) => (
                <FeedRow key={section.id} section={section} />
              ))}
            </Box>
          }
          renderItem={renderPage}
          snapToOffsets={[0, ...snapOffsets.value.slice(0, cardItems.value.length)]}
          estimatedItemSize={pageHeight}
          disableIntervalMomentum
          decelerationRate="fast"
          onViewableItemsChanged={noteRows}
          onMomentumScrollEnd={({ nativeEvent }) => onResetOffsets(nativeEvent)}
        />
      </Box>
    </StickyFeedProvider>
  );
}
