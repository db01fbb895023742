const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How long ago that was. */
export function formatTimestamp(timestamp: number): string {
  const age = Date.now() - timestamp;
  if (age < MINUTE) return "Just now";
  if (age < HOUR) return `${Math.floor(age / MINUTE)} minutes ago`;
  if (age < DAY) return `${Math.floor(age / HOUR)} hours ago`;
  return `${Math.floor(age / DAY)} days ago`;
}
