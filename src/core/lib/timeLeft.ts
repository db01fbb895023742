const SECOND = 1_000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** A week ahead and more nobody counts. */
const SOON_ENOUGH = 7;

export type TimeLeft =
  | { kind: "long" }
  | { kind: "days"; days: number }
  /** Hours, minutes and seconds, such as "01:02:05"; without hours that are none. */
  | { kind: "clock"; text: string };

/** What a countdown tells of so many milliseconds. Nothing is left when they are negative. */
export function timeLeft(milliseconds: number): TimeLeft {
  const left = Math.max(milliseconds, 0);
  const days = Math.floor(left / DAY);
  if (days >= SOON_ENOUGH) return { kind: "long" };
  if (days > 0) return { kind: "days", days };
  const hours = Math.floor(left / HOUR);
  const parts = [Math.floor((left % HOUR) / MINUTE), Math.floor((left % MINUTE) / SECOND)];
  if (hours > 0) parts.unshift(hours);
  return { kind: "clock", text: parts.map((part) => String(part).padStart(2, "0")).join(":") };
}
