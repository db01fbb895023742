import { useEventBusConsumer } from "@/core/eventBus";
import { type QueryHookOptions, useQuery } from "@/network/hooks/useQuery";
import { PayUserStatusDocument, type PayUserStatusQuery } from "./payUserStatus.generated";

interface Options {
  /** Laid over "network-only": for screens that can show the status of before first, or that skip. */
  queryVars?: QueryHookOptions<PayUserStatusQuery, Record<string, never>>;
}

/** Where the user stands with the wallet. */
export function usePayStatus({ queryVars }: Options = {}) {
  const { data, error, loading, refetch } = useQuery(PayUserStatusDocument, {
    fetchPolicy: "network-only",
    ...queryVars,
  });
  useEventBusConsumer({
    eventIds: ["pay_phone_number_confirmed", "pay_phone_number_removed"],
    observer: () => {
      // The query shows its failure itself.
      if (!queryVars?.skip) refetch().catch(() => undefined);
    },
  });
  return {
    loading: loading || (!data && !error),
    data,
    error,
    status: data?.payUserStatus?.status ?? undefined,
    refetch,
  };
}
