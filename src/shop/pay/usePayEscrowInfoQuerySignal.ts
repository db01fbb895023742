import { computed } from "@preact/signals-react";
import { useMemo } from "react";
import type { WatchOptions } from "@/network/hooks/QuerySignals";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { PayEscrowInfoDocument } from "./payEscrowInfo.generated";

/** The wallet details that a store keeps for the user after a purchase, until they are verified or discarded. */
export function usePayEscrowInfoQuerySignal(options: Omit<WatchOptions<never>, "variables"> = {}) {
  const query = useQuerySignal(PayEscrowInfoDocument, {
    ...options,
    variables: {},
    useDefaultErrorHandling: false,
  });
  return useMemo(() => {
    const { data, error, loading, networkStatus, interactive, refetch } = query;
    const escrow = computed(() => data.value?.payEscrowInfo ?? undefined);
    return {
      data,
      error,
      loading,
      networkStatus,
      interactive,
      refetch,
      status: computed(() => escrow.value?.status),
      maskedPhoneNumber: computed(() => escrow.value?.maskedPhoneNumber ?? undefined),
      storeName: computed(() => escrow.value?.reze?.name ?? undefined),
    };
  }, [query]);
}
