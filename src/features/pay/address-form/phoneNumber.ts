interface PhoneCountry {
  code: string;
  phoneNumberPrefix?: number | null;
}

interface Known {
  number: string | undefined;
  /** The best first: several countries share a prefix. */
  preferred: readonly (string | undefined)[];
  countries: readonly PhoneCountry[];
}

/** Whose number it is, as its prefix tells. One without a prefix is of the first preferred country. */
export function phoneCountryOf({ number = "", preferred, countries }: Known): string | undefined {
  const prefixIn = ({ phoneNumberPrefix }: PhoneCountry) =>
    phoneNumberPrefix && number.startsWith(`+${phoneNumberPrefix}`) ? `${phoneNumberPrefix}`.length : 0;
  const longest = Math.max(0, ...countries.map(prefixIn));
  const found = longest ? countries.filter((country) => prefixIn(country) === longest) : [];
  return (
    preferred.find((code) => found.some((country) => country.code === code)) ??
    found[0]?.code ??
    preferred.find(Boolean)
  );
}

type Prefix = number | null | undefined;

/** What a field shows beside the country's prefix. */
export const shownNumber = (number = "", prefix: Prefix) =>
  prefix && number.startsWith(`+${prefix}`) ? number.slice(`+${prefix}`.length).trimStart() : number;

/** The whole number. The phone fills in numbers that have their prefix already. */
export const wholeNumber = (shown: string, prefix: Prefix) =>
  !shown || shown.startsWith("+") || !prefix ? shown : `+${prefix}${shown}`;
