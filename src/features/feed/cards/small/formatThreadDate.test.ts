import "@/app/texts";
import { formatThreadDate } from "./formatThreadDate";

test.each([
  ["2025-03-01T12:30:00", "Just now"],
  ["2025-03-01T11:54:30", "Just now"],
  ["2025-03-01T11:54:00", "6 min ago"],
  ["2025-03-01T11:00:00", "1 hour ago"],
  ["2025-02-28T12:00:01", "23 hours ago"],
  ["2025-02-28T12:00:00", "Feb 28"],
  ["2024-12-31T12:00:00", "Dec 31, 2024"],
  ["yesterday", null],
  [undefined, null],
])("%s is written as %s", (dateTime, text) => {
  expect(formatThreadDate(dateTime, new Date(2025, 2, 1, 12))).toBe(text);
});
