import { type ReactNode, useState } from "react";
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { VirtualizedTrackingProvider } from "@/analytics/impressions/VirtualizedTrackingProvider";
import { snapping, snapTarget } from "@/core/lib/snapping";
import { useFeed } from "@/features/feed/context/FeedContext";
import { WINDOW_WIDTH } from "@/features/feed/sizes/cardWidth";
import type { ContentNode, FeedSection } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { placeAsKey, STANDARD_INITIAL_NUM_TO_RENDER } from "./CardShelf";
import { FeedCard } from "./FeedCard";
import { useContentMargin } from "./useContentMargin";

interface Perspective {
  /** Of the card in the middle, for the width that the section gives its cards. */
  scale: number;
  /** Of the cards beside it. */
  adjacentScale: number;
  /** How far those are drawn to the middle, as a part of the carousel's width. */
  offset: number;
}

const standard: Perspective = { scale: 0.88, adjacentScale: 0.88 ** 2, offset: 0.38 };
/** Where cards are as high as the screen allows, by the section's height. */
const dynamicHeights: { [Height in "HALF" | "FULL"]: Perspective } = {
  HALF: { scale: 0.76, adjacentScale: 0.64, offset: 0.52 },
  FULL: { scale: 1.22, adjacentScale: 0.77, offset: 0.325 },
};
const LEAST_GAP = 8;

/** One card in the middle, with smaller ones to both sides. */
export function CardCarousel({ section, nodes }: { section: FeedSection; nodes: readonly ContentNode[] }) {
  const { dynamicHeightsEnabled } = useFeed();
  const contentMargin = useContentMargin(section.elevated);
  const { scale, adjacentScale, offset } =
    dynamicHeightsEnabled && section.height ? dynamicHeights[section.height] : standard;
  const [width, setWidth] = useState(WINDOW_WIDTH);
  const scrolled = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrolled.set(contentOffset.x));

  const cardWidth = section.cardWidth * scale;
  const smallWidth = section.cardWidth * adjacentScale;
  /** From the middle of one card to that of the next. */
  const step = Math.max(width * (1 - offset), (cardWidth + smallWidth) / 2 + LEAST_GAP);
  const margin = (width - step) / 2;
  return (
    <Box
      marginHorizontal={`-${contentMargin}`}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <VirtualizedTrackingProvider>
        <Animated.FlatList
          {...snapping({ interval: step, margin })}
          // A row that shows another section begins with its first card.
          key={section.id}
          data={nodes}
          keyExtractor={placeAsKey}
          renderItem={({ item, index }) => (
            <Slide index={index} step={step} scrolled={scrolled} smallest={smallWidth / cardWidth}>
              <Box width={cardWidth}>
                <FeedCard item={item} width={cardWidth} index={index} listLength={nodes.length} />
              </Box>
            </Slide>
          )}
          horizontal
          showsHorizontalScrollIndicator={false}
          onScroll={onScroll}
          initialNumToRender={STANDARD_INITIAL_NUM_TO_RENDER}
          windowSize={3}
          contentContainerStyle={{ paddingHorizontal: margin }}
          testID="CAROUSEL"
        />
      </VirtualizedTrackingProvider>
    </Box>
  );
}

interface SlideProps {
  index: number;
  step: number;
  scrolled: SharedValue<number>;
  /** The scale beside the middle. */
  smallest: number;
  children: ReactNode;
}

function Slide({ index, step, scrolled, smallest, children }: SlideProps) {
  const style = useAnimatedStyle(() => {
    const distance = Math.abs(scrolled.get() / step - index);
    return { transform: [{ scale: interpolate(distance, [0, 1], [1, smallest], Extrapolation.CLAMP) }] };
  });
  return (
    <ReanimatedBox width={step} alignItems="center" style={[snapTarget, style]}>
      {children}
    </ReanimatedBox>
  );
}
