import { useQuery } from "@/network/hooks/useQuery";
import { PricingCurrencyDocument } from "./pricingCurrency.generated";

/** In which currency the user sees prices, for those that come without one. */
export function usePricingCurrency(): string {
  // A failure is no news to who looks for boots.
  const { data } = useQuery(PricingCurrencyDocument, { useDefaultErrorHandling: false });
  return data?.currentUser?.preferredPricingCurrency?.currency?.isoCode ?? "USD";
}
