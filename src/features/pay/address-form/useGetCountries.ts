import type { SupportedLocale } from "@app/schema";
import { locale } from "@/core/i18n/translator";
import { useQuery } from "@/network/hooks/useQuery";
import { CountryNamesDocument } from "./countries.generated";

/** All countries, by their names in the app's language. */
export const useGetCountries = () =>
  useQuery(CountryNamesDocument, {
    variables: { locale: locale.toUpperCase() as SupportedLocale },
    fetchPolicy: "cache-and-network",
  });
