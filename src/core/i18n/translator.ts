import { getLocales } from "expo-localization";
import { I18n } from "i18n-js";

export type Texts = { [key: string]: string | Texts };

export const translator = new I18n({}, { defaultLocale: "en", enableFallback: true });

/** Fixed for the life of the process. Sent to the server, and used for dates and numbers. */
export const currentLanguageTag: string = getLocales()[0]?.languageTag ?? "en-US";
translator.locale = currentLanguageTag;

/** Joins a room's texts with the others'. */
export function addTexts(language: string, texts: Texts) {
  translator.store({ [language]: texts });
}

/** The text of a dotted key in the user's language, with its named parameters filled in. */
export function t(key: string, params?: Record<string, unknown>): string {
  return translator.t(key, params);
}
