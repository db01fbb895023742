// The mini's days are texts such as "2024-03-07", in the phone's own calendar. Its texts are English everywhere.

/** Phones take long to write a date, and a month asks for dozens. */
function remembered<Args extends unknown[], Result>(compute: (...args: Args) => Result) {
  const results = new Map<string, Result>();
  return (...args: Args): Result => {
    const key = JSON.stringify(args);
    const known = results.get(key);
    if (known !== undefined) return known;
    const result = compute(...args);
    results.set(key, result);
    return result;
  };
}

const longDate = { weekday: "long", year: "numeric", month: "long", day: "numeric" } as const;

/** A day alone is read as its noon: at midnight, other time zones would make it the day before. */
export const parseDate = (date: string) => new Date(date.includes("T") ? date : `${date}T12:00:00`);

/** Such as "Thursday, March 7, 2024". */
export const formatDate = remembered((date: string, options: Intl.DateTimeFormatOptions = longDate) =>
  parseDate(date).toLocaleDateString("en-US", options),
);

/** Such as "March 7, 2024". */
export const formatFullDate = (date: string) =>
  formatDate(date, { month: "long", day: "numeric", year: "numeric" });

export const getDayName = (date: string) => formatDate(date, { weekday: "long" });

/** The month counts from 1 here, and from 0 everywhere else. */
export const formatDateStringFromParts = (year: number, month: number, day: number) =>
  [year, ...[month, day].map((part) => String(part).padStart(2, "0"))].join("-");

export const formatDateToString = (moment = new Date()) =>
  formatDateStringFromParts(moment.getFullYear(), moment.getMonth() + 1, moment.getDate());

export const getTodayString = () => formatDateToString();

/** Such as "7"; empty for what is no date. */
export function getDayFromDateString(date: string) {
  const [, , day] = date.split("-");
  return day ? String(Number.parseInt(day, 10)) : "";
}

export const isPastDate = (date: string) => formatDateToString(parseDate(date)) < getTodayString();
export const isFutureDate = (date: string) => formatDateToString(parseDate(date)) > getTodayString();

const MONTHS = 12;
const inYear = (month: number) => ((month % MONTHS) + MONTHS) % MONTHS;

export const getMonthName = remembered((month: number) =>
  new Date(2000, inYear(month), 1).toLocaleDateString("en-US", { month: "long" }),
);

export const getDaysInMonth = remembered((year: number, month: number) =>
  new Date(year, month + 1, 0).getDate(),
);

/** The weekday, from 0 for Sunday. */
export const getFirstDayOfMonth = remembered((year: number, month: number) =>
  new Date(year, month, 1).getDay(),
);

export function getRelativeMonthYear(month: number, year: number, offset: number) {
  const months = year * MONTHS + month + offset;
  return { month: inYear(months), year: Math.floor(months / MONTHS) };
}
