import "@/app/texts";
import { formatReviewerAndDate } from "./formatReviewerAndDate";

// A German phone, whose owner reads the app's English.
jest.mock("expo-localization", () => ({
  ...jest.requireActual("expo-localization"),
  getLocales: () => [{ languageCode: "de", languageTag: "de-DE", regionCode: "DE" }],
}));

beforeAll(() => jest.useFakeTimers({ now: new Date("2026-05-20T02:00:00Z") }));

test.each([
  ["2026-05-20T00:10:00Z", "Ada", "Ada · Today"],
  ["2026-05-19T23:50:00Z", " Ada ", " Ada  · Yesterday"],
  ["2026-05-10T08:00:00Z", "Ada", "Ada · 10 days ago"],
  ["2026-03-02T08:00:00Z", "Ada", "Ada · 2 March 2026"],
  ["2026-05-20T00:10:00Z", "  ", "Today"],
])("a review of %s by “%s”", (date, name, text) => {
  expect(formatReviewerAndDate(date, name)).toBe(text);
});
