import { useErrorToast, useOnMiniBlurred } from "@app/minis-sdk";
import { useCallback, useEffect, useRef, useState } from "react";
import type { AudioSegment } from "../types";
import { useAppNavigation } from "../useAppNavigation";
import { ProductAudioControl } from "./ProductAudioControl";
import { ProductRouletteAudioPlayer } from "./ProductRouletteAudioPlayer";
import { useAudioPlayer } from "./useAudioPlayer";

interface Props {
  audioSegments: readonly AudioSegment[];
  /** The card's place in the roulette. */
  currentIndex: number;
  buttonColor: string;
  backgroundColor: string;
}

/** The card in front has one: no two reviews are heard at once. */
export function ReviewPlayer({ audioSegments, currentIndex, buttonColor, backgroundColor }: Props) {
  const player = useAudioPlayer(audioSegments, currentIndex);
  const { isPlaying, audioEnded, currentTime, duration, setIsPlaying } = player;
  const { showErrorToast } = useErrorToast();
  usePauseWhenLeft(() => setIsPlaying(false));

  // A player that has failed never recovers: the next press has a new one.
  const hasFailed = useRef(false);
  const [attempt, setAttempt] = useState(0);
  function fail(error: Error, isCurrent: boolean) {
    console.log("Error playing a review:", error);
    // The next segment is loaded again when it is its turn.
    if (!isCurrent) return;
    hasFailed.current = true;
    if (!isPlaying) return;
    setIsPlaying(false);
    void showErrorToast({ message: "The podcast could not be played. Please try again." });
  }
  function press() {
    if (hasFailed.current) setAttempt(attempt + 1);
    hasFailed.current = false;
    player.handlePlayPress();
  }

  return (
    <>
      <ProductRouletteAudioPlayer
        key={attempt}
        audioUrl={player.currentAudioUrl}
        nextAudioUrl={player.nextAudioUrl}
        videoRef={player.videoRef}
        nextAudioRef={player.nextAudioRef}
        isPlaying={isPlaying}
        onLoad={player.handleLoad}
        onNextAudioLoad={player.handleNextAudioLoad}
        onProgress={player.handleProgress}
        onEnd={player.handleEnd}
        onError={fail}
        currentIndex={currentIndex}
        currentAudioIndex={player.currentAudioIndex}
      />
      <ProductAudioControl
        {...{ isPlaying, audioEnded, currentTime, duration, buttonColor, backgroundColor }}
        onPress={press}
      />
    </>
  );
}

/** For another screen of the mini, or a page of the app above it. */
function usePauseWhenLeft(pause: () => void) {
  const navigation = useAppNavigation();
  const latest = useRef(pause);
  useEffect(() => {
    latest.current = pause;
  });
  const pauseNow = useCallback(() => latest.current(), []);
  useOnMiniBlurred(pauseNow);
  useEffect(() => navigation.addListener("blur", pauseNow), [navigation, pauseNow]);
}
