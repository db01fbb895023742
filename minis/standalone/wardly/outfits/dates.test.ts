import {
  formatDate,
  formatDateToString,
  getDayFromDateString,
  getDaysInMonth,
  getMonthName,
  getRelativeMonthYear,
  getTodayString,
  isFutureDate,
  isPastDate,
} from "./dates";

test("days, months and years", () => {
  expect(formatDate("2024-03-07")).toBe("Thursday, March 7, 2024");
  expect(["2024-03-07", "", "20240307"].map(getDayFromDateString)).toEqual(["7", "", ""]);
  expect([getDaysInMonth(2024, 1), getDaysInMonth(2023, 1)]).toEqual([29, 28]);
  expect([13, -1].map(getMonthName)).toEqual(["February", "December"]);
  expect(getRelativeMonthYear(0, 2024, -1)).toEqual({ month: 11, year: 2023 });
  expect(getRelativeMonthYear(11, 2024, 1)).toEqual({ month: 0, year: 2025 });
});

test("today is neither past nor future, at any hour", () => {
  for (const hour of [0, 23]) {
    jest.useFakeTimers({ now: new Date(2024, 2, 7, hour, 30) });
    expect(getTodayString()).toBe("2024-03-07");
    expect([isPastDate("2024-03-07"), isFutureDate("2024-03-07")]).toEqual([false, false]);
    expect([isPastDate("2024-03-06"), isFutureDate("2024-03-08")]).toEqual([true, true]);
  }
  jest.useRealTimers();
  expect(formatDateToString(new Date(2024, 0, 1))).toBe("2024-01-01");
});
