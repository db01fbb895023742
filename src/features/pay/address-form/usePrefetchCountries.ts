import { useApolloClient } from "@apollo/client/react";
import { SupportedLocale } from "@app/schema";
import { useEffect } from "react";
import { getCountryCode } from "@/analytics/rawEvents/countries";
import { prefetch } from "@/network/hooks/prefetch";
import { CountryAddressFieldsDocument, CountryNamesDocument } from "./countries.generated";

/** Loads ahead what the form for an address begins with, on the screen before it. */
export function usePrefetchCountries() {
  const client = useApolloClient();
  useEffect(() => {
    const locale = SupportedLocale.EN;
    const countryCode = getCountryCode();
    void prefetch(client, CountryNamesDocument, { locale }, { label: "the countries" });
    void prefetch(
      client,
      CountryAddressFieldsDocument,
      { countryCode, locale },
      { label: "the country's addresses" },
    );
  }, [client]);
}
