import { isEqual } from "es-toolkit/predicate/isEqual";
import { memo, useRef, useState } from "react";
import { type FlatList, type HostInstance, type LayoutChangeEvent, useWindowDimensions } from "react-native";
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useActions } from "@/core/state/hooks";
import type { ShownMediaItem } from "@/features/product/media/mediaItems";
import { useMediaImpressionEvents, type ViewedMedia } from "@/features/product/media/useMediaReports";
import { type PausableMediaItem, usePausableMedia } from "@/features/product/media/usePausableMedia";
import { HEADER_STRETCH, pullToStretch } from "@/features/store/media/pullToStretch";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { MediaCarouselItem } from "./MediaCarouselItem";
import { MediaPagination } from "./MediaPagination";
import { type Frame, placeOf } from "./zoom";

interface Props {
  media: readonly ShownMediaItem[];
  productId: string;
  brokerId: string;
  /** Which one to begin with, and where it stood on the screen before. */
  first: number;
  from?: Frame;
  onMediaViewed: (media: ViewedMedia) => void;
  /** A picture has been made larger than its place, or is back in it. */
  onZoomChange: (isZoomed: boolean) => void;
  /** Of the page around it: below 0 while that is pulled down. */
  pageOffset: SharedValue<number>;
}

function Carousel({
  media,
  productId,
  brokerId,
  first,
  onMediaViewed,
  onZoomChange,
  pageOffset,
  ...props
}: Props) {
  const { width } = useWindowDimensions();
  const view = useRef<HostInstance>(null);
  const list = useRef<FlatList<PausableMediaItem>>(null);
  const [area, setArea] = useState<Frame>();
  const [current, setCurrent] = useState(first);
  const [from, setFrom] = useState(props.from);
  const [isZoomed, setZoomed] = useState(false);
  const { pausables, playVideo, pauseVideo } = usePausableMedia({ media });
  const viewability = useMediaImpressionEvents({ productId, brokerId, playVideo, pauseVideo, onMediaViewed });

  const { send } = useActions(() => ({
    layOut({ nativeEvent: { layout } }: LayoutChangeEvent) {
      setArea(placeOf(view.current) ?? layout);
    },
    turnTo(index: number) {
      setCurrent(index);
      // It has grown out of there, and doesn't again when the user comes back to it.
      setFrom(undefined);
    },
    select(index: number) {
      // At once, so that a second press counts from there.
      send.turnTo(index);
      list.current?.scrollToIndex({ index, animated: true });
    },
    zoomIn() {
      setZoomed(true);
      onZoomChange(true);
    },
    zoomOut() {
      setZoomed(false);
      onZoomChange(false);
    },
  }));
  const mediaCarouselScrollOffset = useSharedValue(first * width);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) =>
    mediaCarouselScrollOffset.set(contentOffset.x),
  );
  useAnimatedReaction(
    () => Math.round(mediaCarouselScrollOffset.get() / width),
    (index, before) => {
      if (before !== null && index !== before) scheduleOnRN(send.turnTo, index);
    },
  );
  const stretch = useAnimatedStyle(() => pullToStretch(area?.height ?? 1, HEADER_STRETCH, pageOffset));

  return (
    <Box flex={1}>
      <Box ref={view} flex={1} onLayout={send.layOut}>
        {area && (
          <ReanimatedBox flex={1} style={stretch}>
            <Animated.FlatList
              ref={list}
              data={pausables}
              keyExtractor={({ id }) => id}
              renderItem={({ item, index }) => (
                <MediaCarouselItem
                  media={item}
                  area={area}
                  from={index === first ? from : undefined}
                  brokerId={brokerId}
                  productId={productId}
                  onPressPlay={playVideo}
                  onPressPause={pauseVideo}
                  loadVideoElement={Math.abs(index - current) <= 1}
                  onZoomIn={send.zoomIn}
                  onZoomOut={send.zoomOut}
                />
              )}
              getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
              initialScrollIndex={first}
              horizontal
              pagingEnabled
              // A zoomed picture moves under the finger, not the list.
              scrollEnabled={!isZoomed}
              showsHorizontalScrollIndicator={false}
              windowSize={3}
              onScroll={onScroll}
              {...viewability}
            />
          </ReanimatedBox>
        )}
      </Box>
      {media.length > 1 && (
        <MediaPagination current={current} total={media.length} isHidden={isZoomed} onSelect={send.select} />
      )}
    </Box>
  );
}

/** A product's pictures and videos in full size, one at a time. */
export const MediaCarousel = memo(Carousel, isEqual);
