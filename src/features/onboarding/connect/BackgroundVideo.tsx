import { type ReactNode, useEffect } from "react";
import { StyleSheet } from "react-native";
import { useReducedMotion } from "react-native-reanimated";
import { useActions } from "@/core/state/hooks";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { ControlledVideo } from "@/shared/components/video/ControlledVideo";
import { LoopingVideo } from "@/shared/components/video/LoopingVideo";
import { useIsInUse } from "@/shared/components/video/useIsInUse";

interface Props {
  /** The still picture's address. Until the video plays, and where it doesn't. */
  imageSource?: string;
  videoSource?: string;
  paused?: boolean;
  /** Default true. */
  repeat?: boolean;
  /** Also where there is nothing to play, and then at once, whether paused or not. Can be called more than once. */
  onEnd?: () => void;
  onError?: () => void;
  /** Drawn where there is no still picture. */
  children?: ReactNode;
}

/** Fills its parent with a silent film behind a screen's content. */
export function BackgroundVideo({
  imageSource,
  videoSource,
  paused = false,
  repeat = true,
  onEnd,
  onError,
  children,
}: Props) {
  const isReduceMotionEnabled = useReducedMotion();
  const isInUse = useIsInUse();
  const url = isReduceMotionEnabled ? undefined : videoSource;
  const { send } = useActions(() => ({ end: () => onEnd?.() }));
  useEffect(() => {
    if (!url) send.end();
  }, [url, send]);

  return (
    <>
      {imageSource ? (
        <FastImageBox
          source={{ uri: imageSource }}
          useCachedPreview={false}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        children
      )}
      {url && repeat && <LoopingVideo url={url} paused={paused} onError={onError} />}
      {url && !repeat && (
        <ControlledVideo
          url={url}
          muted
          repeat={false}
          isPlaying={isInUse && !paused}
          onEnd={onEnd}
          onError={onError}
        />
      )}
    </>
  );
}
