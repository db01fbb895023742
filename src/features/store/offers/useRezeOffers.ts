import { useQuery } from "@/network/hooks/useQuery";
import { RezeOffersDocument } from "./offers.generated";
import { useRezeOffersProcessor } from "./useRezeOffersProcessor";

interface Options {
  /** Default true. */
  useDefaultErrorHandling?: boolean;
  /** An order doesn't make it ask again. */
  ignoreCheckoutEvents?: boolean;
}

/** What a store gives for a purchase, and what it takes off by itself. */
export function useRezeOffers(
  rezeId: string | undefined,
  { useDefaultErrorHandling, ignoreCheckoutEvents }: Options = {},
) {
  const { data, refetch, loading } = useQuery(RezeOffersDocument, {
    variables: { rezeId: rezeId ?? "" },
    fetchPolicy: "network-only",
    skip: !rezeId,
    notifyOnNetworkStatusChange: true,
    useDefaultErrorHandling,
  });
  return { ...useRezeOffersProcessor(data, refetch, loading, { ignoreCheckoutEvents }), loading };
}
