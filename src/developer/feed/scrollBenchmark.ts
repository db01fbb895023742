import type { RefObject } from "react";
import type { FeedListHandle } from "@/features/feed/context/FeedContext";

interface BenchmarkResult {
  /** In points, there and back. */
  distance: number;
  /** In milliseconds, as are the others. */
  duration: number;
  frames: number;
  /** Those that came after the next one was due. */
  lateFrames: number;
  longestFrame: number;
}

/** In points a millisecond: a quick flick. */
const SPEED = 3;
const FRAME = 1000 / 60;

/** Scrolls the list to its end and back. Gives back the function that ends it early, after which nothing is told. */
export function runScrollBenchmark(
  list: RefObject<FeedListHandle | null>,
  { startDelay, onComplete }: { startDelay: number; onComplete: (result: BenchmarkResult) => void },
) {
  const result = { distance: 0, duration: 0, frames: 0, lateFrames: 0, longestFrame: 0 };
  let frame = 0;
  let offset = 0;
  let direction = 1;
  let last: number | undefined;

  const step = (now: number) => {
    const time = last === undefined ? 0 : now - last;
    last = now;
    if (time > 0) {
      result.frames += 1;
      result.duration += time;
      result.longestFrame = Math.max(result.longestFrame, time);
      if (time > FRAME * 1.5) result.lateFrames += 1;
    }
    // A long pause must not skip the rows that it was for.
    const way = Math.min(time, FRAME * 2) * SPEED;
    result.distance += way;
    offset = Math.max(0, offset + direction * way);
    const goesOn = list.current?.scrollTo(offset) ?? false;
    if (direction === 1 && !goesOn) direction = -1;
    else if (direction === -1 && offset === 0) return onComplete(result);
    frame = requestAnimationFrame(step);
  };
  const timer = setTimeout(() => {
    frame = requestAnimationFrame(step);
  }, startDelay);
  return () => {
    clearTimeout(timer);
    cancelAnimationFrame(frame);
  };
}

export function formatBenchmark({ distance, duration, frames, lateFrames, longestFrame }: BenchmarkResult) {
  const share = frames === 0 ? 0 : (100 * lateFrames) / frames;
  return [
    `${Math.round(distance)} points in ${(duration / 1000).toFixed(1)} s`,
    `${frames} frames, ${lateFrames} of them late (${share.toFixed(1)} %)`,
    `The longest took ${Math.round(longestFrame)} ms`,
  ].join("\n");
}
