import { StyleSheet } from "react-native";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { createReducedImageFromUrl } from "@/shared/components/images/imageRecord";
import { resizeImageForFullWidth } from "@/shared/components/images/imageUrls";
import { LoopingVideo } from "@/shared/components/video/LoopingVideo";

interface BackgroundVideoProps {
  videoUrl?: string | null;
  /** Until the video plays, and where it cannot. */
  videoThumbnailUrl?: string | null;
  height: number;
  muted: boolean;
}

export const BackgroundVideo = ({ videoUrl, videoThumbnailUrl, height, muted }: BackgroundVideoProps) => (
  <>
    {videoThumbnailUrl && (
      <FastImageWithCachedPreview
        source={{ uri: resizeImageForFullWidth(createReducedImageFromUrl(videoThumbnailUrl)) }}
        style={[StyleSheet.absoluteFill, { minHeight: height }]}
      />
    )}
    {videoUrl && <LoopingVideo url={videoUrl} muted={muted} />}
  </>
);
