import { isEqual } from "es-toolkit/predicate/isEqual";
import { memo, type Ref, useRef } from "react";
import type { HostInstance } from "react-native";
import { t } from "@/core/i18n/translator";
import { type Frame, placeOf } from "@/features/product/viewer/zoom";
import { Box } from "@/shared/components/box/Box";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { TouchableWithScale } from "@/shared/components/motion/TouchableWithScale";
import { isImageContentType } from "./mediaItems";
import type { PausableMediaItem, PlayRequest } from "./usePausableMedia";
import { VideoPlayer } from "./VideoPlayer";

interface MediaProps {
  media: PausableMediaItem;
  width: number;
  height: number;
  brokerId: string;
  productId: string;
  onPressPlay: (request: PlayRequest) => void;
  onPressPause: (request: PlayRequest) => void;
  /** Players are heavy: only what the user comes near gets one. */
  loadVideoElement: boolean;
}

interface Props extends MediaProps {
  index: number;
  /** Opens a picture, which grows out of its place on the screen. */
  onMediaPressed?: (index: number, place?: Frame) => void;
}

function Item({ index, onMediaPressed, ...item }: Props) {
  const { media } = item;
  const view = useRef<HostInstance>(null);
  if (!onMediaPressed || !isImageContentType(media)) return <MainSectionMediaCarouselItemMedia {...item} />;
  return (
    <TouchableWithScale
      accessibilityRole="imagebutton"
      accessibilityLabel={media.alt || t("Common.MissingImageDescription")}
      accessibilityHint={t("Products.CarouselItem.AccessibilityHint")}
      onPress={() => onMediaPressed(index, placeOf(view.current))}
    >
      <MainSectionMediaCarouselItemMedia {...item} viewRef={view} />
    </TouchableWithScale>
  );
}

/** A picture or video in the strip on a product's page. */
export const MainSectionMediaCarouselItem = memo(Item, isEqual);

function MainSectionMediaCarouselItemMedia({
  media,
  width,
  height,
  loadVideoElement,
  viewRef,
  ...player
}: MediaProps & { viewRef?: Ref<HostInstance> }) {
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
        {loadVideoElement && <VideoPlayer item={media} {...player} />}
      </Box>
    );
  }
  const { image, alt } = media;
  return (
    <Box ref={viewRef} borderRadius="radius-12" overflow="hidden" backgroundColor="bg-fill-fixed-light">
      <FastImageWithCachedPreview
        testID="MediaCarouselItemImage"
        accessibilityRole="image"
        accessibilityLabel={alt || t("Common.MissingImageDescription")}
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
}
