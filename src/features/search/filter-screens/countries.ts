import { getEmojiFlag } from "@/analytics/rawEvents/countries";
import { t } from "@/core/i18n/translator";
import { useQuery } from "@/network/hooks/useQuery";
import type { Country } from "../filters/filtersState";
import { UserDefaultLocationDocument } from "./userDefaultLocation.generated";

/** With its flag. The country that the user is in has no name of its own among others. */
export const getCountryLabel = (country: Country | null | undefined, isCurrentLocation = false) =>
  country?.code
    ? `${getEmojiFlag(country.code)}  ${isCurrentLocation ? t("Filters.ShipsTo.CurrentLocation") : country.name}`
    : "";

interface LocationAddress {
  formatted?: readonly string[] | null;
}

/** The country's line of an address. Short ones are the place as a whole. */
export const getCountryNameFromAddress = (address: LocationAddress | null | undefined) =>
  address?.formatted && address.formatted.length > 3
    ? address.formatted.at(-3)
    : address?.formatted?.join(" ");

/** Where the server takes the user to be. */
export function useCountryByLocation(options: { skip?: boolean } = {}) {
  const { data, loading } = useQuery(UserDefaultLocationDocument, {
    ...options,
    // Travellers take the last answer with them.
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  const address = data?.userDefaultLocation?.address;
  const code = address?.country;
  const country = code ? { code, name: getCountryNameFromAddress(address) ?? code } : undefined;
  return { data: country, loading: loading && !data };
}
