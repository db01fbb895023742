/**
 * Turns seconds into clock text, with the hours left out when there are none.
 */
const twoDigits = (value: number) => String(value).padStart(2, "0");

/** Such as 1:05 and 1:02:05. */
export function formatTime(seconds: number) {
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor((seconds % 3600) / 60);
  // Fractions are cut off, so 65.9 still reads 1:05.
  const rest = twoDigits(Math.floor(seconds % 60));
  return hours ? `${hours}:${twoDigits(minutes)}:${rest}` : `${minutes}:${rest}`;
}
