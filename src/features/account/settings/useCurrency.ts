import { NetworkStatus } from "@apollo/client";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useMutation } from "@/network/hooks/useMutation";
import { useQuery } from "@/network/hooks/useQuery";
import {
  CurrenciesDocument,
  PreferredCurrencyDocument,
  SetPreferredCurrencyDocument,
} from "./currencies.generated";

/** In which currency the user sees prices, and in which they could. */
export function useCurrency() {
  const preferred = useQuery(PreferredCurrencyDocument, { notifyOnNetworkStatusChange: true });
  const all = useQuery(CurrenciesDocument, {
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
  });
  const [setPreferredCurrency] = useMutation(SetPreferredCurrencyDocument);
  const user = useDataOnError(preferred.data, preferred.error)?.currentUser;
  const currencies = useDataOnError(all.data, all.error)?.currencies;
  const preferredPricingCurrency = user?.preferredPricingCurrency?.currency ?? undefined;
  const queries = [preferred, all];

  return {
    preferredPricingCurrency,
    currencies,
    isLoading: (!user && preferred.loading) || (!currencies && all.loading),
    isRefreshing: queries.some(({ networkStatus }) => networkStatus === NetworkStatus.refetch),
    /** Both answers are there; what is shown can be pressed. */
    interactive: user !== undefined && all.data !== undefined,
    refetch() {
      for (const query of queries) query.refetch().catch(showQueryError);
    },

    /** Rejects when the request fails. Without `updatedCurrencyCode` the server has not done it. */
    async updatePreferredCurrency(
      currencyCode: string,
    ): Promise<{ updatedCurrencyCode?: string; error?: string }> {
      const { data } = await setPreferredCurrency({ variables: { currencyCode } });
      const { user: changed, userErrors = [] } = data?.userSetPreferredPricingCurrency ?? {};
      const updatedCurrencyCode = changed?.preferredPricingCurrency?.currency?.isoCode;
      return updatedCurrencyCode === currencyCode && !userErrors.length
        ? { updatedCurrencyCode }
        : { error: userErrors[0]?.message };
    },
  };
}
