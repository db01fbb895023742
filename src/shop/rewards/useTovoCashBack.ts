import type { WatchQueryFetchPolicy } from "@apollo/client";
import { numberFormat } from "@/core/format/numberFormat";
import { useQuery } from "@/network/hooks/useQuery";
import { useAuthentication } from "@/network/session/authentication";
import { TovoCashInfoDocument } from "./cash.generated";
import { cashBackRate } from "./cashBalance";

interface Options {
  tovoCashInfo: { fetchPolicy: WatchQueryFetchPolicy; skip: boolean };
}

const asked: Options = { tovoCashInfo: { fetchPolicy: "cache-and-network", skip: false } };

/** What share of all orders the user gets back. */
export function useTovoCashBack({ tovoCashInfo: { fetchPolicy, skip } } = asked) {
  const { isLoggedIn } = useAuthentication();
  const { data, refetch } = useQuery(TovoCashInfoDocument, {
    fetchPolicy,
    skip: skip || !isLoggedIn.value,
    useDefaultErrorHandling: false,
  });
  const rate = cashBackRate(data);
  return {
    hasCashBack: !!data?.tovoCashInfo?.hasTovoCashBack,
    /** Such as "1%"; absent for who earns nothing. */
    formattedRate: rate === undefined ? undefined : formatPercentage(rate / 100),
    isEligibleForTovoCash: rate !== undefined,
    refetch,
  };
}

/** Whether the user takes part in cash rewards, as `TovoCashProvider` has last heard. */
export const useIsEligibleForTovoCash = () =>
  useTovoCashBack({ tovoCashInfo: { fetchPolicy: "cache-only", skip: false } }).isEligibleForTovoCash;

/** Of a fraction: 0.025 is "2.5%". */
export const formatPercentage = (value: number) =>
  numberFormat({ style: "percent", maximumFractionDigits: 2 }).format(value || 0);
