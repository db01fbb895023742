import { isEqual } from "es-toolkit/predicate/isEqual";
import { memo, useRef, useState } from "react";
import { type FlatList, useWindowDimensions } from "react-native";
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { useActions, useOnValueChange } from "@/core/state/hooks";
import type { MediaCarouselParams } from "@/features/product/viewer/MediaCarouselScreen";
import type { Frame } from "@/features/product/viewer/zoom";
import { pullToStretch } from "@/features/store/media/pullToStretch";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { Spacing } from "@/shared/components/theme/sizes";
import { MainSectionMediaCarouselItem } from "./MainSectionMediaCarouselItem";
import type { ShownMediaItem } from "./mediaItems";
import { useMediaImpressionEvents, type ViewedMedia } from "./useMediaReports";
import { type PausableMediaItem, usePausableMedia } from "./usePausableMedia";

/** Points: of the pictures when a drop's steps have shrunk them. */
const TARGET_HEIGHT_FOR_PRODUCT_DROP = 217;

const keyOf = ({ id, placeholderId }: ShownMediaItem) => placeholderId ?? id;

interface Props {
  media: readonly ShownMediaItem[];
  /** In points. */
  height: number;
  brokerId: string;
  productId: string;
  onMediaViewed: (media: ViewedMedia) => void;
  /** A press on a picture opens it in full size. */
  enableNavigation?: boolean;
  /** From 0 to 1: how far a drop's steps have shrunk the pictures. */
  scaleValue?: SharedValue<number>;
  /** How far the page is scrolled. */
  scrollY?: SharedValue<number>;
}

function Strip({
  media,
  height,
  brokerId,
  productId,
  onMediaViewed,
  enableNavigation = false,
  scaleValue,
  scrollY,
}: Props) {
  const navigation = useTovoNavigation();
  const window = useWindowDimensions();
  const margin = Spacing["screen-margin"];
  const width = window.width - 2 * margin;
  const list = useRef<FlatList<PausableMediaItem>>(null);
  const [lastViewed, setLastViewed] = useState(-1);
  const { pausables, playVideo, pauseVideo } = usePausableMedia({ media });

  const { send } = useActions(() => ({
    mediaViewed(viewed: ViewedMedia) {
      setLastViewed((last) => Math.max(last, viewed.itemIndex));
      onMediaViewed(viewed);
    },
    openMedia(index: number, from?: Frame) {
      const params: MediaCarouselParams = { productId, brokerId, media, index, from };
      navigation.navigate("Modals", { animation: "fade", screen: "Product.Details.Carousel", params });
    },
  }));
  const viewability = useMediaImpressionEvents({
    productId,
    brokerId,
    playVideo,
    pauseVideo,
    onMediaViewed: send.mediaViewed,
  });
  // Another variant's picture comes first, and is what the user has asked for.
  useOnValueChange(media[0] && keyOf(media[0]), () =>
    list.current?.scrollToOffset({ offset: 0, animated: false }),
  );

  const frame = useAnimatedStyle(() => {
    const current = interpolate(scaleValue?.get() ?? 0, [0, 1], [height, TARGET_HEIGHT_FOR_PRODUCT_DROP]);
    return { height: current, ...pullToStretch(current, 1, scrollY) };
  });
  // The whole list, so that it still stops at each picture. Its first one moves in from the margin to the middle.
  const contents = useAnimatedStyle(() => {
    const smallest = TARGET_HEIGHT_FOR_PRODUCT_DROP / height;
    return { transform: [{ scale: interpolate(scaleValue?.get() ?? 0, [0, 1], [1, smallest]) }] };
  });

  return (
    <ReanimatedBox style={frame}>
      <ReanimatedBox style={[{ transformOrigin: "top" }, contents]}>
        <Shelf
          ref={list}
          data={pausables}
          keyExtractor={keyOf}
          renderItem={({ item, index }) => (
            <MainSectionMediaCarouselItem
              media={item}
              index={index}
              width={width}
              height={height}
              brokerId={brokerId}
              productId={productId}
              onPressPlay={playVideo}
              onPressPause={pauseVideo}
              onMediaPressed={enableNavigation ? send.openMedia : undefined}
              loadVideoElement={index <= lastViewed + 1}
            />
          )}
          initialNumToRender={5}
          cardWidth={width}
          // Beside shrunk pictures the next one would be cut off in the middle of the page.
          spaceBetweenItems={scaleValue && Spacing["space-24"]}
          snapScroll
          {...viewability}
        />
      </ReanimatedBox>
    </ReanimatedBox>
  );
}

/** The pictures and videos of a product, side by side. A product that comes anew, but the same, changes nothing. */
export const MainSectionMediaCarousel = memo(Strip, isEqual);
