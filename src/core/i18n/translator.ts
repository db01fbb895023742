import { getLocales } from "expo-localization";
import { I18n } from "i18n-js";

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

export const translator = new I18n({}, { defaultLocale: "en", enableFallback: true, locale });
// A gap in the texts should not look like a broken app.
translator.missingBehavior = "guess";
translator.missingPlaceholder = () => "";
translator.nullPlaceholder = () => "";

/** Joins a room's texts with the others'. */
export function addTexts(language: string, texts: Texts) {
  translator.store({ [language]: texts });
}

/** The text of a dotted key in the user's language, with its named parameters filled in. */
export function t(key: string, params?: Record<string, unknown>): string {
  return translator.t(key, params);
}
