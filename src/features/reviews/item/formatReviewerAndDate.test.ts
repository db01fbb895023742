import "@/app/texts";
import { formatReviewerAndDate } from "./formatReviewerAndDate";

beforeAll(() => jest.useFakeTimers({ now: new Date("2026-05-20T02:00:00Z") }));

test.each([
  ["2026-05-20T00:10:00Z", "Ada", "Ada · Today"],
  ["2026-05-19T23:50:00Z", " Ada ", " Ada  · Yesterday"],
  ["2026-05-10T08:00:00Z", "Ada", "Ada · 10 days ago"],
  ["2026-03-02T08:00:00Z", "Ada", "Ada · March 2, 2026"],
  ["2026-05-20T00:10:00Z", "  ", "Today"],
])("a review of %s by “%s”", (date, name, text) => {
  expect(formatReviewerAndDate(date, name)).toBe(text);
});
