import { currentLanguageTag } from "@/core/i18n/translator";

const formats = new Map<string, Intl.NumberFormat>();

/** The number format of the user's language, or of another. Kept, because phones take long to make one. */
export function numberFormat(options: Intl.NumberFormatOptions = {}, languageTag = currentLanguageTag) {
  const key = languageTag + JSON.stringify(options);
  let format = formats.get(key);
  if (!format) {
    format = new Intl.NumberFormat(languageTag, options);
    formats.set(key, format);
  }
  return format;
}
