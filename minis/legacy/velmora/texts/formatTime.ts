const format = (count: number) => String(count).padStart(2, "0");

export const formatTime = (seconds: number) => ({
  minutes: format(Math.trunc(seconds / 60)),
  seconds: format(seconds % 60),
});
