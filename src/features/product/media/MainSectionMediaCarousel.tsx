import { useState } from "react";
import { useWindowDimensions } from "react-native";
import { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { Spacing } from "@/shared/components/theme/sizes";
import type { MediaCarouselParams } from "./MediaCarouselScreen";
import { isImageContentType, type MediaImage, type ShownMediaItem } from "./mediaItems";
import { useMediaImpressionEvents, type ViewedMedia } from "./useMediaReports";
import { type PausableMediaItem, type PlayRequest, usePausableMedia } from "./usePausableMedia";
import { VideoPlayer } from "./VideoPlayer";

/** Points: of the pictures when a drop's steps have shrunk them. */
const TARGET_HEIGHT_FOR_PRODUCT_DROP = 217;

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
}

/** The pictures and videos of a product, side by side. */
export function MainSectionMediaCarousel({
  media,
  height,
  brokerId,
  productId,
  onMediaViewed,
  enableNavigation = false,
  scaleValue,
}: Props) {
  const navigation = useTovoNavigation();
  const window = useWindowDimensions();
  const width = window.width - 2 * Spacing["screen-margin"];
  const { pausables, playVideo, pauseVideo } = usePausableMedia({ media });
  const viewability = useMediaImpressionEvents({ productId, brokerId, playVideo, pauseVideo, onMediaViewed });
  const [isTouched, setTouched] = useState(false);

  const { send } = useActions(() => ({
    openMedia(index: number) {
      const params: MediaCarouselParams = { productId, brokerId, media, index };
      navigation.navigate("Modals", { screen: "Product.Details.Carousel", params });
    },
  }));
  const frame = useAnimatedStyle(() => ({
    height: interpolate(scaleValue?.get() ?? 0, [0, 1], [height, TARGET_HEIGHT_FOR_PRODUCT_DROP]),
  }));
  const contents = useAnimatedStyle(() => {
    const smallest = TARGET_HEIGHT_FOR_PRODUCT_DROP / height;
    return { transform: [{ scale: interpolate(scaleValue?.get() ?? 0, [0, 1], [1, smallest]) }] };
  });

  return (
    <ReanimatedBox style={frame}>
      <ReanimatedBox style={[{ transformOrigin: "top" }, contents]}>
        <Shelf
          data={pausables}
          keyExtractor={({ id }) => id}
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
              // Players are heavy: they wait for the first sign that the user looks through the pictures.
              loadVideoElement={isTouched || index === 0}
            />
          )}
          initialNumToRender={5}
          cardWidth={width}
          snapScroll
          onScrollBeginDrag={() => setTouched(true)}
          onScroll={() => setTouched(true)}
          {...viewability}
        />
      </ReanimatedBox>
    </ReanimatedBox>
  );
}

interface ItemProps {
  media: PausableMediaItem;
  index: number;
  width: number;
  height: number;
  brokerId: string;
  productId: string;
  onPressPlay: (request: PlayRequest) => void;
  onPressPause: (request: PlayRequest) => void;
  onMediaPressed?: (index: number) => void;
  loadVideoElement: boolean;
}

function MainSectionMediaCarouselItem({ media, index, onMediaPressed, ...item }: ItemProps) {
  const { width, height } = item;
  if (!isImageContentType(media)) {
    return (
      <Box
        width={width}
        height={height}
        justifyContent="center"
        borderRadius="radius-12"
        overflow="hidden"
        backgroundColor="bg-fill-secondary"
      >
        {item.loadVideoElement && <VideoPlayer item={media} {...item} />}
      </Box>
    );
  }
  const picture = <Picture media={media} width={width} height={height} />;
  if (!onMediaPressed) return picture;
  return (
    <TouchableWithScale
      accessibilityRole="imagebutton"
      accessibilityLabel={media.alt || t("Common.MissingImageDescription")}
      accessibilityHint={t("Products.CarouselItem.AccessibilityHint")}
      onPress={() => onMediaPressed(index)}
    >
      {picture}
    </TouchableWithScale>
  );
}

const Picture = ({
  media: { image },
  width,
  height,
}: Pick<ItemProps, "width" | "height"> & { media: MediaImage }) => (
  <Box borderRadius="radius-12" overflow="hidden" backgroundColor="bg-fill-fixed-light">
    <FastImageWithCachedPreview
      testID="MediaCarouselItemImage"
      source={image && { uri: resizeImageForPixelRatio(image, width) }}
      thumbhash={image?.thumbhash}
      style={{ width, height }}
    />
    <Box
      position="absolute"
      top={0}
      right={0}
      bottom={0}
      left={0}
      pointerEvents="none"
      backgroundColor="bg-overlay-inverse-04"
    />
  </Box>
);
