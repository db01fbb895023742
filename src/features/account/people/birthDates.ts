import { format } from "date-fns/format";
import { isValid } from "date-fns/isValid";
import { parse } from "date-fns/parse";

const SERVER_FORMAT = "yyyy-MM-dd";

/** As the server writes it. Empty without a date that there is. */
export const convertDateToYearMonthDay = (date: Date | undefined) =>
  date && isValid(date) ? format(date, SERVER_FORMAT) : "";

export const convertServerDateStringToDate = (text: string | null | undefined) => dateIn(text, SERVER_FORMAT);

/** Of the digits that the field tells. */
export const convertYYYYMMDDToDate = (text: string | null | undefined) => dateIn(text, "yyyyMMdd");

function dateIn(text: string | null | undefined, pattern: string) {
  if (!text) return undefined;
  const date = parse(text, pattern, new Date());
  return isValid(date) ? date : undefined;
}
