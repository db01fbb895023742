import { useVideoPlayer, VideoView } from "expo-video";
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { useActions } from "@/core/state/hooks";
import { FastImage, type MediaSource, platformSource } from "./FastImage";

const contentFits = { cover: "cover", contain: "contain", stretch: "fill" } as const;
const PROGRESS_INTERVAL = 100;

export interface VideoHandle {
  seek: (seconds: number) => void;
}

/** Times are in seconds. */
export interface VideoPlayerProps extends Omit<ViewProps, "children"> {
  ref?: Ref<VideoHandle>;
  /** A film, or a sound, which is heard though the phone is on silent. */
  source?: MediaSource | null;
  paused?: boolean;
  muted?: boolean;
  /** Starts over at its end. */
  repeat?: boolean;
  /** Default "contain". */
  resizeMode?: keyof typeof contentFits;
  /** How much of it is loaded ahead, for one of many. By default the phone decides. */
  secondsAhead?: number;
  /** The address of a picture that shows until the film does. */
  poster?: string | null;
  /** Once for each source, when it can play. */
  onLoad?: (loaded: { duration: number }) => void;
  /** Every tenth of a second while it plays. */
  onProgress?: (progress: { currentTime: number }) => void;
  /** Each time it comes to its end, also when it starts over. */
  onEnd?: () => void;
  onError?: (error: Error) => void;
}

/** Plays a film or a sound from any host. Minis take `Video`. */
export const VideoPlayer = (props: VideoPlayerProps) => (
  // A player that failed never recovers, not even with another source.
  <Player key={JSON.stringify(props.source)} {...props} />
);

function Player({
  ref,
  source,
  paused = false,
  muted = false,
  repeat = false,
  resizeMode = "contain",
  secondsAhead,
  poster,
  onLoad,
  onProgress,
  onEnd,
  onError,
  style,
  ...props
}: VideoPlayerProps) {
  const [isDrawn, setDrawn] = useState(false);
  const player = useVideoPlayer(platformSource(source) ?? null, (created) => {
    if (secondsAhead) created.bufferOptions = { preferredForwardBufferDuration: secondsAhead };
  });
  const isAtEnd = useRef(false);
  useImperativeHandle(ref, () => ({
    seek(seconds) {
      isAtEnd.current = false;
      player.currentTime = seconds;
    },
  }));
  const { send } = useActions(() => ({
    loaded: () => onLoad?.({ duration: player.duration }),
    failed: (message?: string) => onError?.(new Error(message)),
    // A player that repeats by itself tells of no end.
    ended() {
      isAtEnd.current = !repeat;
      if (repeat) player.replay();
      onEnd?.();
    },
    play() {
      // From its end, phones play nothing.
      if (isAtEnd.current) player.replay();
      isAtEnd.current = false;
      player.play();
    },
    progressed: () => player.playing && onProgress?.({ currentTime: player.currentTime }),
  }));

  useEffect(() => {
    let hasLoaded = false;
    const statusChanged = player.addListener("statusChange", ({ status, error }) => {
      if (status === "error") send.failed(error?.message);
      // It comes again after each pause to load.
      if (status !== "readyToPlay" || hasLoaded) return;
      hasLoaded = true;
      send.loaded();
    });
    const ended = player.addListener("playToEnd", send.ended);
    return () => {
      statusChanged.remove();
      ended.remove();
    };
  }, [player, send]);
  useEffect(() => {
    player.muted = muted;
  }, [muted, player]);
  useEffect(() => {
    if (paused) {
      player.pause();
      return;
    }
    send.play();
    const timer = setInterval(send.progressed, PROGRESS_INTERVAL);
    return () => clearInterval(timer);
  }, [paused, player, send]);

  return (
    <View {...props} style={[styles.clipped, style]}>
      {poster && !isDrawn && (
        <FastImage source={{ uri: poster }} resizeMode={resizeMode} style={StyleSheet.absoluteFill} />
      )}
      <VideoView
        player={player}
        nativeControls={false}
        contentFit={contentFits[resizeMode]}
        // The other kind cuts a hole into whatever it overlaps.
        surfaceType="textureView"
        onFirstFrameRender={() => setDrawn(true)}
        style={[styles.filling, { opacity: isDrawn ? 1 : 0 }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: "hidden" },
  // Browsers give videos a size of their own.
  filling: { ...StyleSheet.absoluteFill, width: "100%", height: "100%" },
});
