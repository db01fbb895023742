import { getLocales } from "expo-localization";

export type Texts = { [key: string]: string | Texts };

/** The languages that the app has texts in. */
const languages = ["en"];

const locales = getLocales();
const spoken = locales.find(({ languageCode }) => languages.includes(languageCode ?? ""));

/** The language of the app's texts. */
export const locale: string = spoken?.languageCode ?? "en";

/**
 * The same with a country, for dates and numbers: who reads English in Germany sees them as people there write
 * them. Fixed for the life of the process. Sent to the server.
 */
export const currentLanguageTag: string =
  spoken?.languageTag ?? [locale, locales[0]?.regionCode].filter(Boolean).join("-");

const tables: { [language: string]: Texts } = {};

/** Joins a room's texts with the others'. */
export function addTexts(language: string, texts: Texts) {
  tables[language] = join(tables[language] ?? {}, texts);
}

/** Two rooms can have texts under the same first words of their keys. */
function join(table: Texts, texts: Texts) {
  for (const [name, text] of Object.entries(texts)) {
    const known = table[name];
    // Into a copy, since the texts that came first are their room's own.
    table[name] = typeof known === "object" && typeof text === "object" ? join({ ...known }, text) : text;
  }
  return table;
}

type Params = Record<string, unknown>;

/**
 * The text of a dotted key in the user's language, with its named parameters filled in. `count` chooses among the
 * forms "zero", "one" and "other".
 */
export function t(key: string, params: Params = {}): string {
  const found = find(locale, key) ?? find("en", key);
  const text = typeof found === "object" ? formFor(params.count, found) : found;
  // A gap in the texts should not look like a broken app.
  if (typeof text !== "string") return guess(key);
  return text.replace(/%\{(\w+)\}/g, (_, name) => String(params[name] ?? ""));
}

const find = (language: string, key: string) =>
  key
    .split(".")
    .reduce<Texts | string | undefined>(
      (table, name) => (typeof table === "object" ? table[name] : undefined),
      tables[language],
    );

const formFor = (count: unknown, forms: Texts) =>
  (count === 0 ? forms.zero : undefined) ?? (Number(count) === 1 ? forms.one : forms.other);

/** As in "Nothing yet" for "Orders.NothingYet". */
const guess = (key: string) =>
  key
    .slice(key.lastIndexOf(".") + 1)
    .replace("_", " ")
    .replace(/([a-z])([A-Z])/g, (_, end, start) => `${end} ${start.toLowerCase()}`);
