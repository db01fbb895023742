/** 999, 1K, 1.2K, 3M. */
export function formatLikeCount(count: number): string {
  if (count < 1000) return String(count);
  // What would be rounded to a thousand of these is one of the next.
  const [unit, sign] = count < 999_950 ? [1000, "K"] : [1_000_000, "M"];
  return `${Number((count / unit).toFixed(1))}${sign}`;
}
