import { memo } from "react";
import { Platform, StyleSheet } from "react-native";
import { accessibilityParams } from "@/core/lib/hideFromAccessibility";
import { MEDIA_BG_MIN_HEIGHT } from "@/features/feed/sizes/sectionLayout";
import type { BackgroundImage, BackgroundVideo as Video } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { FastImage } from "@/shared/components/images/FastImage";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { resizeImageForFullWidth, resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { BackgroundVideo } from "./BackgroundVideo";

interface MediaBackgroundProps {
  backgroundImage?: BackgroundImage;
  /** Wins over the picture. */
  backgroundVideo?: Video;
  /** Of the section's `useVideoControls`; default true. */
  videoMuted?: boolean;
  /** Points, at least. */
  height?: number;
  loadingBackgroundColor?: string;
  disableSmallImageWarning?: boolean;
  disableLargeImageWarning?: boolean;
}

/** Fills a section's card with its picture or video. */
export const MediaBackground = memo(function MediaBackground({
  backgroundImage,
  backgroundVideo,
  videoMuted = true,
  height = MEDIA_BG_MIN_HEIGHT,
  loadingBackgroundColor = "transparent",
  ...warnings
}: MediaBackgroundProps) {
  if (!backgroundVideo && !backgroundImage) return null;
  return (
    <Box
      testID="media-background"
      borderRadius="radius-20"
      overflow="hidden"
      style={[StyleSheet.absoluteFill, { backgroundColor: loadingBackgroundColor }]}
      {...accessibilityParams("decorative element")}
    >
      <Box width="100%" minHeight={height} flexGrow={1}>
        {backgroundVideo ? (
          <BackgroundVideo
            videoUrl={backgroundVideo.url}
            videoThumbnailUrl={backgroundVideo.previewImage?.url}
            height={height}
            muted={videoMuted}
          />
        ) : (
          backgroundImage && <Picture image={backgroundImage} {...warnings} />
        )}
      </Box>
    </Box>
  );
});

type PictureProps = { image: BackgroundImage } & Pick<
  MediaBackgroundProps,
  "disableSmallImageWarning" | "disableLargeImageWarning"
>;

/** On Android a small one without a preview: large ones behind each card make scrolling stutter there. */
const Picture = ({ image, ...warnings }: PictureProps) =>
  Platform.OS === "android" ? (
    <FastImage source={{ uri: resizeImageForPixelRatio(image, 100) }} style={StyleSheet.absoluteFill} />
  ) : (
    <FastImageWithCachedPreview
      source={{ uri: resizeImageForFullWidth(image) }}
      thumbhash={image.thumbhash}
      style={StyleSheet.absoluteFill}
      {...warnings}
    />
  );
