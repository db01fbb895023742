import { useMemo } from "react";
import { useConst } from "@/core/state/hooks";
import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { useCountryInfo } from "./countryInfo";
import type { FiltersState } from "./filtersState";

interface Start {
  initialFiltersState?: FiltersState;
}

/**
 * What a search starts with, and what a reset goes back to. It stays as it was at first: an address that comes later
 * takes no results from under the user.
 */
export function useDefaultFilters({ initialFiltersState }: Start): FiltersState {
  const buyerLocation = useSearchDefaultBuyerLocation({ initialFiltersState });
  return useConst(() => ({ inStock: true, ...initialFiltersState, ...buyerLocation }));
}

/** Where products are to be sent: to the user's own address, else to the country that was asked for or chosen last. */
export function useSearchDefaultBuyerLocation({
  initialFiltersState,
}: Start): Pick<FiltersState, "shipsTo" | "selectedAddressId"> {
  const { value: lastCountry } = useCountryInfo();
  const { preferredAddress } = useUserPayAddresses();
  const code = preferredAddress?.address?.country;
  const asked = initialFiltersState?.shipsTo;
  const country = asked === undefined ? lastCountry : asked;
  const shipsTo = useMemo(() => (code ? { code, name: code } : country), [code, country]);
  return { shipsTo, selectedAddressId: preferredAddress?.id };
}
