import { NetworkStatus } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { makeChange } from "@/network/changes/makeChange";
import { showQueryError } from "@/network/hooks/showQueryError";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuery } from "@/network/hooks/useQuery";
import {
  CurrenciesDocument,
  PreferredCurrencyDocument,
  type PreferredCurrencyQuery,
  type PreferredCurrencyQueryVariables,
  SetPreferredCurrencyDocument,
} from "./currencies.generated";

interface Outcome {
  updatedCurrencyCode?: string;
  error?: string;
}

/** In which currency the user sees prices, and in which they could. */
export function useCurrency() {
  const preferred = useQuery(PreferredCurrencyDocument, { notifyOnNetworkStatusChange: true });
  const all = useQuery(CurrenciesDocument, {
    fetchPolicy: "cache-and-network",
    notifyOnNetworkStatusChange: true,
  });
  const client = useApolloClient();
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

    /**
     * Rejects when the request fails; `onLate` hears when the server has done it all the same. Without
     * `updatedCurrencyCode` it has not.
     */
    updatePreferredCurrency: (currencyCode: string, onLate: () => void) =>
      makeChange<Outcome, PreferredCurrencyQuery, PreferredCurrencyQueryVariables>(client, {
        async send() {
          const variables = { currencyCode };
          const { data } = await client.mutate({ mutation: SetPreferredCurrencyDocument, variables });
          const { user: changed, userErrors = [] } = data?.userSetPreferredPricingCurrency ?? {};
          const updatedCurrencyCode = changed?.preferredPricingCurrency?.currency?.isoCode;
          return updatedCurrencyCode === currencyCode && !userErrors.length
            ? { updatedCurrencyCode }
            : { error: userErrors[0]?.message };
        },
        question: { query: PreferredCurrencyDocument, variables: {} },
        find: ({ currentUser }) =>
          currentUser?.preferredPricingCurrency?.currency?.isoCode === currencyCode
            ? { updatedCurrencyCode: currencyCode }
            : undefined,
        onLate,
      }),
  };
}
