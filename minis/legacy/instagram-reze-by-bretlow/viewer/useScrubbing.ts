import { useMinisDimensions, type VideoHandle } from "@app/minis-legacy-sdk";
import { type RefObject, useCallback, useRef } from "react";
import { usePanGesture } from "react-native-gesture-handler";
import type { SharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { useThrottle } from "./useThrottle";

interface Options {
  film: RefObject<VideoHandle | null>;
  progress: SharedValue<number>;
}

/** Players that are told more often fall behind the finger. */
const SEEK_INTERVAL = 100;

/** A finger across the page winds its film: at the left edge to its beginning, at the right one to its end. */
export function useScrubbing({ film, progress }: Options) {
  // The bar below is as wide. The film itself can be narrower, and then stands in the middle.
  const { width } = useMinisDimensions();
  const duration = useRef(0);
  const seek = useCallback((share: number) => film.current?.seek(share * duration.current), [film]);
  const follow = useThrottle(seek, SEEK_INTERVAL);
  const scrub = usePanGesture({
    // Browsers would else scroll no page while the finger is on the film. The settings' types don't know the key.
    ["touchAction" as string]: "pan-y",
    activeOffsetX: [-10, 10],
    failOffsetY: [-10, 10],
    onUpdate: ({ absoluteX }) => {
      const share = Math.min(1, Math.max(0, absoluteX / width));
      progress.set(share);
      scheduleOnRN(follow, share);
    },
    onDeactivate: () => scheduleOnRN(seek, progress.get()),
  });
  const setDuration = (seconds: number) => {
    duration.current = seconds;
  };
  return { scrub, setDuration };
}
