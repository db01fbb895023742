import {
  Box,
  FastImageBox,
  type MediaSource,
  Spinner,
  Text,
  Touchable,
  type VideoHandle,
  VideoPlayer,
} from "@app/minis-sdk";
import { type ReactNode, type Ref, useState } from "react";
import { StyleSheet } from "react-native";
import { Easing, type SharedValue, withTiming } from "react-native-reanimated";
import { useOnValueChange } from "@/core/state/hooks";
import { useIsPlaying } from "../../hooks/useIsPlaying";
import { PlaySign } from "./PlaySign";

export interface VideoPageProps {
  /** Winds the film. */
  ref?: Ref<VideoHandle>;
  source: MediaSource | null | undefined;
  /** The address of a picture that shows until the film does, and when it can't. */
  poster?: string | null;
  /** The one that is to play. */
  isCurrent: boolean;
  isMuted: boolean;
  /** Default "cover". */
  resizeMode?: "cover" | "contain";
  /** Behind a film that doesn't cover the page. */
  backdrop?: ReactNode;
  /** Is kept at the played part, from 0 to 1. */
  progress?: SharedValue<number>;
  /** Holds the pause outside, for one that lasts from page to page. */
  isPaused?: boolean;
  onPausedChange?: (isPaused: boolean) => void;
  onLoad?: (loaded: { duration: number }) => void;
  /** Each time it comes to its end: then it starts over. */
  onEnd?: () => void;
  /** Lie on the film. */
  children?: ReactNode;
}

type State = "loading" | "ready" | "failed";

/** From one report of the player to the next, the bar glides. */
const STEP = { duration: 100, easing: Easing.linear };

/** A film that fills its parent. A press stops it, and another lets it go on. */
export function VideoPage({
  ref,
  source,
  poster,
  isCurrent,
  isMuted,
  resizeMode = "cover",
  backdrop,
  progress,
  isPaused: isPausedOutside,
  onPausedChange,
  onLoad,
  onEnd,
  children,
}: VideoPageProps) {
  const [isPausedHere, setPausedHere] = useState(false);
  const isPaused = isPausedOutside ?? isPausedHere;
  const [state, setState] = useState<State>("loading");
  const [attempt, setAttempt] = useState(1);
  const [duration, setDuration] = useState(0);
  const isPlaying = useIsPlaying(isCurrent) && !isPaused;
  const hasFailed = state === "failed" || !hasAddress(source);

  // Whoever comes back to a film that they had stopped wants to see it.
  useOnValueChange(isCurrent, () => setPausedHere(false));

  const press = () => {
    if (hasFailed) {
      setAttempt(attempt + 1);
      setState("loading");
      return;
    }
    setPausedHere(!isPaused);
    onPausedChange?.(!isPaused);
  };

  return (
    <Box flex={1} overflow="hidden" backgroundColor="foregrounds-contrasting-inverted">
      {backdrop}
      {/* It would stand out behind a film of another shape. */}
      {poster && !(resizeMode === "contain" && state === "ready") && (
        <FastImageBox
          source={{ uri: poster }}
          resizeMode={resizeMode}
          placeholderSpinner={false}
          style={StyleSheet.absoluteFill}
        />
      )}
      {!hasFailed && (
        <VideoPlayer
          key={attempt}
          ref={ref}
          source={source}
          paused={!isPlaying}
          muted={isMuted}
          repeat
          resizeMode={resizeMode}
          onLoad={(loaded) => {
            setState("ready");
            setDuration(loaded.duration);
            onLoad?.(loaded);
          }}
          onProgress={({ currentTime }) => {
            if (duration) progress?.set(withTiming(Math.min(1, currentTime / duration), STEP));
          }}
          onEnd={() => {
            progress?.set(0);
            onEnd?.();
          }}
          onError={() => setState("failed")}
          style={StyleSheet.absoluteFill}
        />
      )}
      <Touchable
        activeOpacity={1}
        accessibilityRole="button"
        accessibilityLabel={hasFailed ? "Try again" : isPaused ? "Play video" : "Pause video"}
        onPress={press}
        style={styles.surface}
      >
        {hasFailed ? (
          <Box padding="s" borderRadius="m" backgroundColor="foregrounds-contrasting-inverted">
            <Text variant="bodyTitleSmall" color="foregrounds-contrasting" textAlign="center">
              This video can't be played.{"\n"}Tap to try again.
            </Text>
          </Box>
        ) : isPaused ? (
          <PlaySign />
        ) : (
          state === "loading" && <Spinner dark />
        )}
      </Touchable>
      {children}
    </Box>
  );
}

const hasAddress = (source: MediaSource | null | undefined) =>
  typeof source === "object" ? !!source?.uri : source !== undefined;

const styles = StyleSheet.create({
  surface: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
