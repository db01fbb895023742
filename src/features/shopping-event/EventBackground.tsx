import { StyleSheet } from "react-native";
import { t } from "@/core/i18n/translator";
import { LinearGradient } from "@/shared/components/gradient/LinearGradient";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { LoopingVideo } from "@/shared/components/video/LoopingVideo";
import { getShoppingEventMediaUrlByHandle, type MediaHandle, type ShoppingEvent } from "./shoppingEvent";

interface EventBackgroundProps {
  media: ShoppingEvent["media"];
  image: MediaHandle;
  video: MediaHandle;
  /** Darkens the lower part, where light texts stand. */
  withScrim?: boolean;
}

const SCRIM = ["rgba(0,0,0,0)", "rgba(0,0,0,0)", "rgba(0,0,0,0)", "rgba(0,0,0,0.2)", "rgba(0,0,0,0.4)"];

/** Fills its parent with the event's picture, and with the video over it once that plays. */
export function EventBackground({ media, image, video, withScrim }: EventBackgroundProps) {
  const imageUrl = getShoppingEventMediaUrlByHandle(image, media);
  const videoUrl = getShoppingEventMediaUrlByHandle(video, media);
  return (
    <>
      {imageUrl && <FastImageWithCachedPreview source={{ uri: imageUrl }} style={StyleSheet.absoluteFill} />}
      {videoUrl && (
        <LoopingVideo
          url={videoUrl}
          accessibilityLabel={t("ShoppingEvents.TopBanner.VideoBackground.A11yLabel")}
        />
      )}
      {withScrim && <LinearGradient colors={SCRIM} style={StyleSheet.absoluteFill} />}
    </>
  );
}
