import type { VideoHandle } from "@app/minis-sdk";
import { useEffect, useRef, useState } from "react";
import type { AudioSegment } from "../types";

interface Playback {
  isPlaying: boolean;
  audioEnded: boolean;
  /** In seconds from the start of the whole review. */
  currentTime: number;
  audioLoaded: boolean;
  currentAudioIndex: number;
}

const START: Playback = {
  isPlaying: false,
  audioEnded: false,
  currentTime: 0,
  audioLoaded: false,
  currentAudioIndex: 0,
};

// In seconds before a segment's end.
const MOVES_ON = 0.7;
const NEXT_IS_READY = 2;

const lengthOf = (segments: readonly AudioSegment[]) =>
  segments.reduce((length, { duration }) => length + duration, 0);

/** Plays segments one after the other. With another `resetKey` it is back at the start. */
export function useAudioPlayer(segments: readonly AudioSegment[] = [], resetKey?: unknown) {
  const [held, setHeld] = useState({ ...START, resetKey });
  // At once: the next card's review must not begin to play by itself.
  const playback = Object.is(held.resetKey, resetKey) ? held : START;
  const { currentAudioIndex, audioLoaded, isPlaying } = playback;

  const videoRef = useRef<VideoHandle>(null);
  const nextAudioRef = useRef<VideoHandle>(null);
  const isNextReady = useRef(false);
  const current = segments[currentAudioIndex];
  const next = segments[currentAudioIndex + 1];
  const playedTime = lengthOf(segments.slice(0, currentAudioIndex));

  const change = (changes: Partial<Playback>) =>
    setHeld((latest) => ({
      ...(Object.is(latest.resetKey, resetKey) ? latest : START),
      ...changes,
      resetKey,
    }));
  /** What a segment reports can come when the next one has already begun. */
  const report = (changes: Partial<Playback>) =>
    setHeld((latest) => {
      const isCurrent =
        Object.is(latest.resetKey, resetKey) && latest.currentAudioIndex === currentAudioIndex;
      return isCurrent ? { ...latest, ...changes } : latest;
    });

  // biome-ignore lint/correctness/useExhaustiveDependencies: with another key it starts anew.
  useEffect(() => {
    isNextReady.current = false;
    videoRef.current?.seek(0);
  }, [resetKey]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each segment has a next one of its own.
  useEffect(() => {
    isNextReady.current = audioLoaded && !!nextAudioRef.current;
  }, [audioLoaded, next?.url]);

  return {
    ...playback,
    duration: lengthOf(segments) || 1,
    currentAudioUrl: current?.url,
    nextAudioUrl: next?.url,
    videoRef,
    nextAudioRef,

    handleLoad: () => change({ audioLoaded: true }),
    handleNextAudioLoad() {
      isNextReady.current = true;
    },
    handleProgress({ currentTime: position }: { currentTime: number }) {
      if (!audioLoaded || !isPlaying || !current) return;
      const currentTime = playedTime + position;
      const left = current.duration - position;
      if (!next || position <= 0 || left >= NEXT_IS_READY) return report({ currentTime });
      if (isNextReady.current && left < MOVES_ON) {
        return report({ currentTime, currentAudioIndex: currentAudioIndex + 1 });
      }
      isNextReady.current = true;
      report({ currentTime });
    },
    handleEnd() {
      if (next) report({ currentAudioIndex: currentAudioIndex + 1, isPlaying: true });
      else report({ isPlaying: false, audioEnded: true });
    },
    handlePlayPress() {
      if (!segments.length) return;
      if (!playback.audioEnded) return change({ isPlaying: !isPlaying });
      videoRef.current?.seek(0);
      change({ currentAudioIndex: 0, audioEnded: false, currentTime: 0, isPlaying: true });
    },

    setIsPlaying: (value: boolean) => change({ isPlaying: value }),
    setAudioEnded: (value: boolean) => change({ audioEnded: value }),
    setCurrentTime: (value: number) => change({ currentTime: value }),
  };
}
