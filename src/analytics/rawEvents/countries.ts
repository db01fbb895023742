import { CountryCode } from "@app/schema";
import { locale } from "@/platform/device";

const isCountryCode = (text: string | null): text is CountryCode => text !== null && text in CountryCode;

/** The country that the phone is set to. */
export const getCountryCode = (): CountryCode =>
  isCountryCode(locale.regionCode) ? locale.regionCode : CountryCode.US;

/** For queries about addresses, given a country that the server itself has offered. */
export const supportedCountryFrom = (value: string) => value as CountryCode;

/** Flags are written as the country's two letters in an alphabet of their own. */
export const getEmojiFlag = (countryCode: string) =>
  countryCode
    .toUpperCase()
    .replace(/[A-Z]/g, (letter) => String.fromCodePoint(0x1f1e6 + letter.charCodeAt(0) - 65));
