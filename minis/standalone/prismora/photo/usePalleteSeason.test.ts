import { fakeNetwork } from "@/testing/fakeNetwork";
import { usePalleteSeason } from "./usePalleteSeason";

const waiting = { message: "Still generating the palette" };
const found = (variation: string, season: string) => ({
  message: "Done",
  recommended_season_palette: { variation, season },
});
const FAILURE = "Failed to analyze your photo. Please try again.";

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

test.each([
  ["in any case", [found("Deep", "Winter")], "deep-winter", 1],
  ["at the second question", [waiting, found("soft", "autumn")], "soft-autumn", 2],
  ["in a wrong combination", [found("soft", "winter")], FAILURE, 1],
  ["of an unknown name", [found("deep", "fall")], FAILURE, 1],
  ["never", Array(40).fill(waiting), FAILURE, 30],
  ["as an error", [Response.json({}, { status: 500 })], FAILURE, 1],
  ["without a season", [{ message: "Done" }], FAILURE, 1],
])("a season that comes %s", async (_case, answers, outcome, count) => {
  const left = [...answers];
  const requests = fakeNetwork({ "/minis/color_analyst/generate_palette": () => left.shift() });
  const analysis = usePalleteSeason()
    .handleAnalyzeImage({ resourceUrl: "r" })
    .then(
      ({ paletteId }) => paletteId,
      ({ message }) => message,
    );
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await analysis).toBe(outcome);
  expect(requests.map(({ sent }) => sent)).toEqual(Array(count).fill({ resource_urls: ["r"] }));
});
