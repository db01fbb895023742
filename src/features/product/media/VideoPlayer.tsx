import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { IntersectionObserver } from "@/platform/visibility/IntersectionObserver";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { FastImage } from "@/shared/components/images/FastImage";
import { useToast } from "@/shared/components/toast/useToast";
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
  const [isOnScreen, setOnScreen] = useState(true);
  // It would go on unseen below the next screen, or above what the user has scrolled to.
  const paused = item.state !== VideoPlayerState.PLAYING || !isInUse || !isOnScreen;
  const request: PlayRequest = { id: item.id, invokedBy: "user", onAfterInteraction };
  const player = {
    paused,
    onPressPlay: () => onPressPlay(request),
    onPressPause: () => onPressPause(request),
  };
  const isExternal = isExternalVideoContentType(item);
  if (!isExternal && !isVideoContentType(item)) return null;
  return (
    <IntersectionObserver
      onEnter={() => setOnScreen(true)}
      onLeave={() => setOnScreen(false)}
      style={!isExternal && filling}
    >
      {isExternal ? (
        <YoutubeVideoPlayer
          source={item.embeddedUrl ?? ""}
          previewImageSource={item.previewImage?.url}
          controls
          {...player}
        />
      ) : (
        <HostedVideoPlayer item={item} {...player} />
      )}
    </IntersectionObserver>
  );
}

interface HostedProps {
  item: MediaVideo;
  paused: boolean;
  onPressPlay: () => void;
  onPressPause: () => void;
}

function HostedVideoPlayer({ item, paused, onPressPlay, onPressPause }: HostedProps) {
  const { showErrorWithNetworkCheck } = useToast();
  const [attempt, setAttempt] = useState(1);
  const [hasFailed, setFailed] = useState(false);
  const url = mp4VideoSource(item)?.url;
  if (!url) return null;
  const isPlaying = !paused && !hasFailed;
  const play = () => {
    if (hasFailed) setAttempt(attempt + 1);
    setFailed(false);
    onPressPlay();
  };
  const fail = () => {
    setFailed(true);
    // One that nobody waits for is tried again when it is wanted.
    if (!paused) showErrorWithNetworkCheck();
  };
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={t(`Products.VideoPlayer.${isPlaying ? "Pause" : "Play"}`)}
      onPress={isPlaying ? onPressPause : play}
      style={filling}
    >
      {item.previewImage?.url && <FastImage source={{ uri: item.previewImage.url }} style={filling} />}
      <ControlledVideo
        key={attempt}
        url={url}
        isPlaying={isPlaying}
        muted
        onError={fail}
        accessibilityLabel={item.alt || t("Products.VideoPlayer.AccessibilityLabel")}
      />
      {!isPlaying && <PlayMark />}
    </Touchable>
  );
}

const filling = { width: "100%", height: "100%" } as const;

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
