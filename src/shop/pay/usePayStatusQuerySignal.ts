import { computed } from "@preact/signals-react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useConst } from "@/core/state/hooks";
import type { WatchOptions } from "@/network/hooks/QuerySignals";
import type { ErrorHandlingOptions } from "@/network/hooks/useQuery";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { PayUserStatusDocument } from "./payUserStatus.generated";

interface Options {
  /** Laid over "network-only". */
  queryVars?: Omit<WatchOptions<never>, "variables"> & ErrorHandlingOptions;
}

/** Where the user stands with the wallet, as signals: only who reads one draws anew. */
export function usePayStatusQuerySignal({ queryVars }: Options = {}) {
  const query = useQuerySignal(PayUserStatusDocument, {
    fetchPolicy: "network-only",
    ...queryVars,
    variables: {},
  });
  useEventBusConsumer({
    eventIds: ["pay_phone_number_confirmed", "pay_phone_number_removed"],
    observer: () => {
      // The query shows its failure itself.
      if (!queryVars?.skip) query.refetch().catch(() => undefined);
    },
  });
  return useConst(() => ({
    loading: query.loading,
    data: query.data,
    error: query.error,
    refetch: query.refetch,
    status: computed(() => query.data.value?.payUserStatus?.status ?? undefined),
    escrowInfo: computed(() => {
      const { status, maskedPhoneNumber, reze } = query.data.value?.payEscrowInfo ?? {};
      return { status, phoneNumber: maskedPhoneNumber, storeName: reze?.name };
    }),
  }));
}
