import { Video, type VideoHandle } from "@app/minis-sdk";
import type { RefObject } from "react";
import { StyleSheet } from "react-native";
import type { AudioSegment } from "../types";

interface Props {
  audioUrl?: AudioSegment["url"];
  nextAudioUrl?: AudioSegment["url"];
  videoRef: RefObject<VideoHandle | null>;
  nextAudioRef: RefObject<VideoHandle | null>;
  isPlaying: boolean;
  onLoad: () => void;
  onNextAudioLoad: () => void;
  onProgress: (progress: { currentTime: number }) => void;
  onEnd: () => void;
  /** What is only loaded ahead can fail, too. */
  onError: (error: Error, isCurrent: boolean) => void;
  /** The card's place in the roulette. */
  currentIndex: number;
  currentAudioIndex: number;
}

/** Can't be seen: plays a piece of a review, and has the next one loaded ahead. */
export function ProductRouletteAudioPlayer({
  audioUrl,
  nextAudioUrl,
  videoRef,
  nextAudioRef,
  isPlaying,
  onLoad,
  onNextAudioLoad,
  onProgress,
  onEnd,
  onError,
  currentIndex,
  currentAudioIndex,
}: Props) {
  if (!audioUrl) return null;
  return (
    <>
      <Video
        key={`audio-${currentIndex}-${currentAudioIndex}`}
        ref={videoRef}
        source={sourceOf(audioUrl)}
        paused={!isPlaying}
        onLoad={onLoad}
        onProgress={onProgress}
        onEnd={onEnd}
        onError={(error) => onError(error, true)}
        style={styles.hidden}
      />
      {nextAudioUrl && (
        <Video
          key={`next-audio-${currentIndex}-${currentAudioIndex + 1}`}
          ref={nextAudioRef}
          source={sourceOf(nextAudioUrl)}
          paused
          onLoad={onNextAudioLoad}
          onError={(error) => onError(error, false)}
          style={styles.hidden}
        />
      )}
    </>
  );
}

/** A file that is packaged with the app is a source by itself. */
const sourceOf = (url: AudioSegment["url"]) => (typeof url === "string" ? { uri: url } : url);

const styles = StyleSheet.create({ hidden: { position: "absolute", width: 0, height: 0 } });
