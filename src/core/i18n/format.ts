import { format as formatDate } from "date-fns/format";
import { parseISO } from "date-fns/parseISO";
import { locale } from "./translator";

interface Options {
  /** Patterns by language code. A language that has none gets the given one. */
  localePatterns?: { [language: string]: string };
}

/**
 * Writes a date, or an ISO date text, with Unicode date tokens such as "EEE, MMM do". Empty for what is no date.
 */
export function format(date: Date | string, pattern: string, { localePatterns }: Options = {}): string {
  const read = typeof date === "string" ? parseISO(date) : date;
  return Number.isNaN(read.getTime()) ? "" : formatDate(read, localePatterns?.[locale] ?? pattern);
}
