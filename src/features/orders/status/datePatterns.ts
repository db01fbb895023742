/** Day and short month, as each language writes them: for the `localePatterns` of `format`. */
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
