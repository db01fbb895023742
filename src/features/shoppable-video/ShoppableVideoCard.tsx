import { memo, useEffect, useRef, useState } from "react";
import { StyleSheet } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { createBareProductEntry } from "@/analytics/buyerEvents/products";
import { t } from "@/core/i18n/translator";
import { useActions, useOnValueChange } from "@/core/state/hooks";
import type { RezeVideo } from "@/features/feed/serverTypes";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { ControlledVideo } from "@/shared/components/video/ControlledVideo";
import { useIsInUse } from "@/shared/components/video/useIsInUse";
import { useVideoTracking } from "./useVideoTracking";
import { VideoDetails } from "./VideoDetails";
import { VideoProgressBar } from "./VideoProgressBar";

export interface ShoppableVideoCardProps {
  video: RezeVideo & { videoUrl: string };
  /** The one that is to play. */
  isActive: boolean;
  muted: boolean;
  height: number;
  /** How the user came to the videos. */
  discoveryMethod?: string;
  /** Of the video watched before. */
  previousVideoId?: string;
  index: number;
  count: number;
}

export const videoIdOf = ({ id, videoUrl }: ShoppableVideoCardProps["video"]) => id ?? videoUrl;

/** A store's video with what it shows. A press stops it, and another lets it go on. */
export const ShoppableVideoCard = memo(function ShoppableVideoCard({
  video,
  isActive,
  muted,
  height,
  discoveryMethod,
  previousVideoId,
  index,
  count,
}: ShoppableVideoCardProps) {
  const [isPaused, setPaused] = useState(false);
  const isPlaying = useIsInUse() && isActive && !isPaused;
  const progress = useSharedValue(0);
  const playback = useRef({ playbackPositionMs: 0, videoDurationMs: 0, isStartReported: false });
  const { trackEvent } = useVideoTracking(discoveryMethod, previousVideoId, {
    videoId: videoIdOf(video),
    videoSource: video.source ?? undefined,
    videoQuality: video.quality ?? undefined,
    videoUrl: video.videoUrl,
    rezeId: video.reze?.id,
    rezeName: video.reze?.name ?? undefined,
    products: video.products?.map(({ id }) => createBareProductEntry(id)),
    pagePosition: index,
    pageSize: count,
  });

  const { send } = useActions(() => ({
    track(action: Parameters<typeof trackEvent>[0]) {
      const { isStartReported, ...times } = playback.current;
      if (isStartReported) trackEvent(action, times);
    },
    /** Once it is loaded and its turn has come, whichever is later. */
    start() {
      if (!isActive || playback.current.isStartReported || !playback.current.videoDurationMs) return;
      playback.current.isStartReported = true;
      send.track("VIDEO_ACTION_STARTED");
    },
    loaded(duration: number) {
      playback.current.videoDurationMs = Math.round(duration * 1000);
      send.start();
    },
    progressed(position: number) {
      const { videoDurationMs } = playback.current;
      playback.current.playbackPositionMs = Math.round(position * 1000);
      if (videoDurationMs) progress.set(Math.min(1, playback.current.playbackPositionMs / videoDurationMs));
    },
    ended() {
      send.track("VIDEO_ACTION_ENDED");
      playback.current.playbackPositionMs = 0;
      progress.set(0);
      send.track("VIDEO_ACTION_RESUMED");
    },
    left() {
      if (isActive) send.track("VIDEO_ACTION_EXITED");
    },
  }));

  useOnValueChange(isPlaying, () => {
    if (!isActive) return;
    if (!isPlaying) send.track("VIDEO_ACTION_PAUSED");
    else if (playback.current.isStartReported) send.track("VIDEO_ACTION_RESUMED");
    else send.start();
  });
  useOnValueChange(muted, () => {
    if (muted && isActive) send.track("VIDEO_ACTION_MUTED");
  });
  useOnValueChange(isActive, () => {
    if (!isActive) send.track("VIDEO_ACTION_SKIPPED");
    // Whoever comes back to a video that they had stopped wants to see it.
    setPaused(false);
  });
  useEffect(() => send.left, [send]);

  return (
    <Box height={height} backgroundColor="bg-fill-fixed-dark" overflow="hidden">
      <FastImageBox
        source={{ uri: video.previewImage?.url ?? undefined }}
        thumbhash={video.previewImage?.thumbhash}
        style={StyleSheet.absoluteFill}
      />
      <ControlledVideo
        url={video.videoUrl}
        isPlaying={isPlaying}
        muted={muted}
        onLoad={send.loaded}
        onProgress={send.progressed}
        onEnd={send.ended}
      />
      <Touchable
        feedback="none"
        accessibilityLabel={t(isPaused ? "ShoppableVideo.Play" : "ShoppableVideo.Pause")}
        onPress={() => setPaused(!isPaused)}
        style={styles.surface}
      >
        {isPaused && (
          <Box padding="space-16" borderRadius="radius-max" backgroundColor="bg-overlay-fixed-dark-40">
            <Icon name="play" size="xl" color="text-fixed-light" />
          </Box>
        )}
      </Touchable>
      <VideoDetails video={video} />
      <VideoProgressBar progress={progress} />
    </Box>
  );
});

const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
