import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { FastImage } from "@/shared/components/images/FastImage";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { ControlledVideo } from "@/shared/components/video/ControlledVideo";
import { useIsInUse } from "@/shared/components/video/useIsInUse";
import { isExternalVideoContentType, isVideoContentType, type MediaVideo } from "./mediaItems";
import { useProductVideoInteractionReporter } from "./useMediaReports";
import { type PausableMediaItem, type PlayRequest, VideoPlayerState } from "./usePausableMedia";
import { YoutubeVideoPlayer } from "./YoutubeVideoPlayer";

interface Props {
  item: PausableMediaItem;
  productId: string;
  brokerId: string;
  onPressPlay: (request: PlayRequest) => void;
  onPressPause: (request: PlayRequest) => void;
}

export const mp4VideoSource = ({ sources }: MediaVideo) =>
  sources?.find(({ format, url }) => format?.toLowerCase() === "mp4" && url);

/** The player for either kind of video; nothing for what is none. */
export function VideoPlayer({ item, productId, brokerId, onPressPlay, onPressPause }: Props) {
  const onAfterInteraction = useProductVideoInteractionReporter({ productId, brokerId });
  const isInUse = useIsInUse();
  // It would go on unseen below the next screen.
  const paused = item.state !== VideoPlayerState.PLAYING || !isInUse;
  const request: PlayRequest = { id: item.id, invokedBy: "user", onAfterInteraction };
  const controls = { onPressPlay: () => onPressPlay(request), onPressPause: () => onPressPause(request) };

  if (isExternalVideoContentType(item)) {
    return (
      <YoutubeVideoPlayer
        source={item.embeddedUrl ?? ""}
        previewImageSource={item.previewImage?.url}
        controls
        paused={paused}
        {...controls}
      />
    );
  }
  const url = isVideoContentType(item) ? mp4VideoSource(item)?.url : undefined;
  if (!url || !isVideoContentType(item)) return null;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t(`Products.VideoPlayer.${paused ? "Play" : "Pause"}`)}
      onPress={paused ? controls.onPressPlay : controls.onPressPause}
      style={{ width: "100%", height: "100%" }}
    >
      {item.previewImage?.url && (
        <FastImage source={{ uri: item.previewImage.url }} style={{ width: "100%", height: "100%" }} />
      )}
      <ControlledVideo
        url={url}
        isPlaying={!paused}
        muted
        accessibilityLabel={item.alt || t("Products.VideoPlayer.AccessibilityLabel")}
      />
      {paused && <PlayMark />}
    </Touchable>
  );
}

const PlayMark = () => (
  <Box
    position="absolute"
    top={0}
    right={0}
    bottom={0}
    left={0}
    alignItems="center"
    justifyContent="center"
    pointerEvents="none"
  >
    <Box backgroundColor="bg-overlay-fixed-dark-40" borderRadius="radius-max" padding="space-16">
      <Icon name="play" size="l" color="text-fixed-light" />
    </Box>
  </Box>
);
