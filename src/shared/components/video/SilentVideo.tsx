import { useVideoPlayer } from "expo-video";
import { useEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { FillingVideo } from "./FillingVideo";

interface Props {
  url: string;
  onStart?: () => void;
  /** Also when it cannot be shown. */
  onEnd?: () => void;
}

/** Fills its parent with a video that plays once, without sound and controls. */
export function SilentVideo({ url, onStart, onEnd }: Props) {
  const { send } = useActions(() => ({ start: () => onStart?.(), end: () => onEnd?.() }));
  const player = useVideoPlayer(url, (created) => {
    created.muted = true;
    created.play();
  });
  useEffect(() => {
    const ended = player.addListener("playToEnd", send.end);
    const failed = player.addListener("statusChange", ({ status }) => status === "error" && send.end());
    return () => {
      ended.remove();
      failed.remove();
    };
  }, [player, send]);
  return <FillingVideo player={player} onFirstFrameRender={send.start} />;
}
