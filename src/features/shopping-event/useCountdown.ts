import { useEffect, useReducer } from "react";
import { countdown } from "./countdown";

/** More whole hours than these, and nobody counts the seconds. */
export const COUNTDOWN_THRESHOLD_HOURS = 48;

const MINUTE = 60_000;
const SECOND = 1000;

interface Options {
  /** Also when the end is days away, instead of once a minute. */
  everySecond?: boolean;
}

/** The time left until then, kept up to date until it is over. */
export function useCountdown(end: string, { everySecond = false }: Options = {}) {
  const [, tick] = useReducer((ticks: number) => ticks + 1, 0);
  const left = countdown(end);
  const isOver = left.secondsUntilEnd === 0;
  const period = everySecond || left.hoursUntilEnd <= COUNTDOWN_THRESHOLD_HOURS ? SECOND : MINUTE;

  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(tick, period);
    return () => clearInterval(timer);
  }, [isOver, period]);
  return left;
}
