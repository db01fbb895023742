import { t } from "@/core/i18n/translator";

const fields: Record<string, Intl.DateTimeFormatOptions> = {
  YYYY: { year: "numeric" },
  YY: { year: "2-digit" },
  MMMM: { month: "long" },
  MMM: { month: "short" },
  MM: { month: "2-digit" },
  M: { month: "numeric" },
  DD: { day: "2-digit" },
  D: { day: "numeric" },
  dddd: { weekday: "long" },
  ddd: { weekday: "short" },
  dd: { weekday: "narrow" },
};

const formats = new Map<string, Intl.DateTimeFormat>();

/**
 * A date format with the fields of a pattern such as "MMM D, YYYY"; their order and what stands between them
 * follow the language. None for a pattern with other letters in it.
 */
export function intlDateFormatterForMomentFormat(locale: string, pattern: string) {
  const tokens = (pattern.match(/[a-z]+/gi) ?? []).sort();
  const key = locale + tokens.join(",");
  const known = formats.get(key);
  if (known) return known;
  if (!tokens.every((token) => Object.hasOwn(fields, token))) return undefined;
  const options = Object.assign({}, ...tokens.map((token) => fields[token]));
  const format = new Intl.DateTimeFormat(locale, options);
  formats.set(key, format);
  return format;
}

const months = [
  "January",
  "February",
  "March",
  "April",
  "May",
  "June",
  "July",
  "August",
  "September",
  "October",
  "November",
  "December",
];

/** The name of month 1 to 12, else an empty text. */
export function humanReadableMonth({ numericMonth }: { numericMonth?: number | null }): string {
  const month = months[Number(numericMonth) - 1];
  return month ? t(`Pay.HumanReadableMonths.${month}`) : "";
}
