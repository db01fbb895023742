import { useVideoPlayer } from "expo-video";
import { useEffect, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { FillingVideo } from "./FillingVideo";

interface ControlledVideoProps {
  url: string;
  isPlaying: boolean;
  muted: boolean;
  accessibilityLabel?: string;
  /** How long it is. Can come again after a pause to load. Times are in seconds. */
  onLoad?: (duration: number) => void;
  /** Where it is, four times a second while it plays. */
  onProgress?: (position: number) => void;
  /** Default true: it starts over by itself. */
  repeat?: boolean;
  onEnd?: () => void;
  /** It can't play, and this view of it never will. */
  onError?: () => void;
}

/** Fills its parent with a video that its owner starts and stops. Lay it over a picture: that shows until it can. */
export function ControlledVideo({
  url,
  isPlaying,
  muted,
  repeat = true,
  accessibilityLabel,
  ...listeners
}: ControlledVideoProps) {
  const [isDrawn, setDrawn] = useState(false);
  const player = useVideoPlayer(url, (created) => {
    created.muted = true;
  });
  const { send } = useActions(() => ({
    statusChanged({ status }: { status: string }) {
      if (status === "readyToPlay") listeners.onLoad?.(player.duration);
      if (status === "error") listeners.onError?.();
    },
    // A player that repeats by itself tells of no end.
    ended() {
      listeners.onEnd?.();
      if (repeat) player.replay();
    },
    progressed: () => listeners.onProgress?.(player.currentTime),
  }));

  useEffect(() => {
    player.muted = muted;
  }, [muted, player]);
  useEffect(() => {
    const subscriptions = [
      player.addListener("statusChange", send.statusChanged),
      player.addListener("playToEnd", send.ended),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [player, send]);
  useEffect(() => {
    if (!isPlaying) {
      player.pause();
      return;
    }
    player.play();
    const timer = setInterval(send.progressed, 250);
    return () => clearInterval(timer);
  }, [isPlaying, player, send]);

  return (
    <FillingVideo
      player={player}
      surfaceType="textureView"
      onFirstFrameRender={() => setDrawn(true)}
      accessibilityLabel={accessibilityLabel}
      style={{ opacity: isDrawn ? 1 : 0 }}
    />
  );
}
