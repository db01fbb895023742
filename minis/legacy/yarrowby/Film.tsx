import { Box, ReanimatedBox, Spinner, useTheme } from "@app/minis-legacy-sdk";
import { PARTNERS } from "@app/minis-platform/partners";
import { LinearGradient } from "expo-linear-gradient";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { FadeIn } from "react-native-reanimated";
import { useChatContext } from "./chat/ChatProvider";
import { VideoPlayPauseButton } from "./controls/VideoPlayPauseButton";
import { StreamEndedNotice } from "./notices/StreamEndedNotice";
import { VideoErrorNotice } from "./notices/VideoErrorNotice";
import { YarrowbyPlayer } from "./player/YarrowbyPlayer";
import { ENDED, useChannelContext } from "./state/ChannelProvider";
import { AspectRatio } from "./state/constants";
import { useVideoContext } from "./state/VideoProvider";

/** Milliseconds that the player's page has to say something. Browsers don't tell of one that can't be had. */
const PATIENCE = 20_000;
/** Milliseconds after which a live film that stands still is seen to wait for a touch. */
const TIME_TO_START = 1500;

/** The player, or why there is nothing to see. */
export function Film({ rezeDomain }: { rezeDomain: string }) {
  const { aspectRatio = AspectRatio.VERTICAL, status } = useChannelContext().channelState;
  const { videoState, setVideoState } = useVideoContext();
  const { isPlaying, error, vodId } = videoState;
  const { setChatState } = useChatContext();
  const [page, setPage] = useState<"loading" | "running" | "failed">("loading");
  const [attempt, setAttempt] = useState(1);
  const isLoading = page === "loading";

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt has its time.
  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setPage("failed"), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoading, attempt]);

  const isRunning = page === "running";
  useEffect(() => {
    // Comments would go to a page that is gone, and the next one may not know the viewer.
    if (!isRunning) setChatState({ available: false, writeReady: false, displayName: undefined });
  }, [isRunning, setChatState]);

  function tryAgain() {
    setVideoState({ error: undefined, isPlaying: false });
    setPage("loading");
    setAttempt(attempt + 1);
  }
  const overlay = useTheme().colors["backgrounds-overlay"];
  const isTall = aspectRatio === AspectRatio.VERTICAL;
  return (
    <Box justifyContent="center" style={StyleSheet.absoluteFill}>
      <YarrowbyPlayer
        key={attempt}
        rezeDomain={rezeDomain}
        origin={PARTNERS.yarrowby}
        onEvent={() => setPage("running")}
        onError={() => setPage("failed")}
        // Phones are taller still: such a film fills them.
        style={isTall ? styles.filling : styles.wide}
      />
      {/* What lies on it stays legible. */}
      <LinearGradient
        pointerEvents="none"
        colors={[overlay, "transparent", "transparent", overlay, overlay]}
        locations={[0, 0.2, 0.4, 0.65, 1]}
        style={StyleSheet.absoluteFill}
      />
      {status === ENDED ? (
        <InPlaceOfFilm>
          <StreamEndedNotice />
        </InPlaceOfFilm>
      ) : error || page === "failed" ? (
        <InPlaceOfFilm>
          <VideoErrorNotice
            message={page === "failed" ? "The player can’t be reached." : undefined}
            onTryAgain={tryAgain}
          />
        </InPlaceOfFilm>
      ) : isLoading ? (
        <InPlaceOfFilm>
          <Spinner dark />
        </InPlaceOfFilm>
      ) : (
        // A recording has its controls.
        !isPlaying &&
        !vodId && (
          <ReanimatedBox
            entering={FadeIn.delay(TIME_TO_START)}
            style={[StyleSheet.absoluteFill, styles.centred]}
          >
            <VideoPlayPauseButton />
          </ReanimatedBox>
        )
      )}
    </Box>
  );
}

const InPlaceOfFilm = ({ children }: { children: ReactNode }) => (
  <Box backgroundColor="foregrounds-contrasting-inverted" style={[StyleSheet.absoluteFill, styles.centred]}>
    {children}
  </Box>
);

const styles = StyleSheet.create({
  centred: { alignItems: "center", justifyContent: "center" },
  filling: { ...StyleSheet.absoluteFill, aspectRatio: "auto" },
  wide: { width: "100%" },
});
