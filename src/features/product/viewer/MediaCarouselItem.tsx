import { isEqual } from "es-toolkit/predicate/isEqual";
import { memo } from "react";
import { isImageContentType, isVideoContentType } from "@/features/product/media/mediaItems";
import type { PausableMediaItem, PlayRequest } from "@/features/product/media/usePausableMedia";
import { mp4VideoSource, VideoPlayer } from "@/features/product/media/VideoPlayer";
import { Box } from "@/shared/components/box/Box";
import { GrownFrom } from "./GrownFrom";
import { MediaCarouselItemGestures } from "./MediaCarouselItemGestures";
import { MediaCarouselItemImage } from "./MediaCarouselItemImage";
import { type Frame, fitInto } from "./zoom";

interface Props {
  media: PausableMediaItem;
  /** What it fills of the screen. */
  area: Frame;
  /** Where the picture stood before. */
  from?: Frame;
  brokerId: string;
  productId: string;
  onPressPlay: (request: PlayRequest) => void;
  onPressPause: (request: PlayRequest) => void;
  loadVideoElement: boolean;
  onZoomIn: () => void;
  onZoomOut: () => void;
}

function Item({ media, area, from, loadVideoElement, onZoomIn, onZoomOut, ...player }: Props) {
  const { width, height } = area;
  if (isImageContentType(media)) {
    return (
      <Box width={width} height={height} overflow="hidden">
        <MediaCarouselItemGestures onZoomIn={onZoomIn} onZoomOut={onZoomOut}>
          <GrownFrom place={from} area={area} size={fitInto(media.image, area)}>
            <MediaCarouselItemImage
              alt={media.alt}
              image={media.image}
              maxHeight={height}
              // It has just been on the screen.
              showLoadingPlaceholder={!from}
            />
          </GrownFrom>
        </MediaCarouselItemGestures>
      </Box>
    );
  }
  const size = isVideoContentType(media) ? fitInto(mp4VideoSource(media), area) : { width };
  return (
    <Box width={width} height={height} justifyContent="center" alignItems="center">
      {loadVideoElement && (
        <Box {...size}>
          <VideoPlayer item={media} {...player} />
        </Box>
      )}
    </Box>
  );
}

/** A picture or video in full size. */
export const MediaCarouselItem = memo(Item, isEqual);
