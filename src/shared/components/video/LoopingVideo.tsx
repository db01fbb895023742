import { useVideoPlayer } from "expo-video";
import { useEffect, useState } from "react";
import { useReducedMotion } from "react-native-reanimated";
import { useActions } from "@/core/state/hooks";
import { FillingVideo } from "./FillingVideo";
import { useIsInUse } from "./useIsInUse";

interface LoopingVideoProps {
  url: string;
  /** Default true. */
  muted?: boolean;
  accessibilityLabel?: string;
  /** Stands still, also while its screen is in use. */
  paused?: boolean;
  /** It can play. People who want less motion have nothing to load. */
  onLoad?: () => void;
  /** It can't, and a second try didn't help. */
  onError?: (error: Error) => void;
}

/**
 * Fills its parent with a video that repeats while its screen is in use. Lay it over a picture:
 * that shows until the video plays, where it fails, and to people who want less motion.
 */
export function LoopingVideo(props: LoopingVideoProps) {
  const isReduceMotionEnabled = useReducedMotion();
  return isReduceMotionEnabled ? null : <RetriedVideo key={props.url} {...props} />;
}

/** A player that failed never recovers; a new one often plays. */
function RetriedVideo({ onError, ...props }: LoopingVideoProps) {
  const [player, setPlayer] = useState<"first" | "second">("first");
  const fail = (error: Error) => (player === "first" ? setPlayer("second") : onError?.(error));
  return <Video key={player} {...props} onError={fail} />;
}

function Video({
  url,
  muted = true,
  accessibilityLabel,
  paused = false,
  onLoad,
  onError,
}: LoopingVideoProps & { onError: (error: Error) => void }) {
  const [isPlaying, setPlaying] = useState(false);
  const isInUse = useIsInUse();
  const player = useVideoPlayer(url, (created) => {
    created.loop = true;
    created.muted = true;
    created.audioMixingMode = "mixWithOthers";
    created.bufferOptions = { preferredForwardBufferDuration: 10, minBufferForPlayback: 1 };
  });

  const plays = isInUse && !paused;
  useEffect(() => (plays ? player.play() : player.pause()), [plays, player]);
  useEffect(() => {
    player.muted = muted;
  }, [muted, player]);
  const { send } = useActions(() => ({
    statusChanged({ status, error }: { status: string; error?: { message: string } }) {
      if (status === "readyToPlay") onLoad?.();
      if (status !== "error") return;
      setPlaying(false);
      onError(new Error(error?.message));
    },
  }));
  useEffect(() => {
    const subscription = player.addListener("statusChange", send.statusChanged);
    return () => subscription.remove();
  }, [player, send]);
  return (
    <FillingVideo
      player={player}
      // The other kind cuts a hole into whatever it overlaps.
      surfaceType="textureView"
      onFirstFrameRender={() => setPlaying(true)}
      accessibilityLabel={accessibilityLabel}
      style={{ opacity: isPlaying ? 1 : 0 }}
    />
  );
}
