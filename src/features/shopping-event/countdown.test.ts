import "@/app/texts";
import { countdown, getCountdown, hoursUntilDate } from "./countdown";

const NOW = Date.parse("2030-07-01T12:00:00Z");
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

it.each([
  [59, "0h 00m 59s"],
  [3600, "1h 00m 00s"],
  [25 * 3600 + 61, "25h 01m 01s"],
  [3 * 24 * 3600, "72h 00m 00s"],
  [0, "0h 00m 00s"],
  [-5, "0h 00m 00s"],
])("%i seconds are %s", (seconds, text) => {
  const left = countdown(NOW + seconds * 1000);
  expect(Object.values(getCountdown(left.countdownComponents)).join(" ")).toBe(text);
  expect(left.secondsUntilEnd).toBe(Math.max(seconds, 0));
  expect(!!left.a11yText).toBe(seconds > 0);
});

it("takes what is no date for over", () => {
  expect(countdown("soon").secondsUntilEnd).toBe(0);
  expect(hoursUntilDate("soon")).toBe(0);
});
