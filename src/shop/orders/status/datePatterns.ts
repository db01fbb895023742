import { format } from "@/core/i18n/format";

/** Day and short month, as each language writes them. */
export const MMM_d = {
  en: "MMM d",
  es: "do MMM",
  fr: "do MMM",
  de: "do MMM",
  cs: "d. MMM",
  da: "d. MMM",
  fi: "d. MMM",
  it: "d MMM",
  lt: "MMM d",
  nb: "d. MMM",
  nl: "d MMM",
  pl: "d MMM",
  pt: "d MMM",
  ro: "d MMM",
  sv: "d MMM",
};

/** The same with the year. */
export const MMM_d_comma_yyyy = {
  en: "MMM d, yyyy",
  es: "do MMM yyyy",
  fr: "do MMM yyyy",
  de: "do MMM yyyy",
  cs: "d. MMM yyyy",
  da: "d. MMM yyyy",
  fi: "d. MMM yyyy",
  it: "d MMM yyyy",
  lt: "MMM d, yyyy",
  nb: "d. MMM yyyy",
  nl: "d MMM yyyy",
  pl: "d MMM yyyy",
  pt: "d MMM yyyy",
  ro: "d MMM yyyy",
  sv: "d MMM yyyy",
};

/** The day of a time where that was written down, wherever the phone is. */
export const formatDay = (time: string, patterns = MMM_d) =>
  format(time.slice(0, 10), patterns.en, { localePatterns: patterns });
