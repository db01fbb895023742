import type { WatchQueryFetchPolicy } from "@apollo/client";
import { useComputed } from "@preact/signals-react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { PromotionsScreenHeaderDocument } from "./promotions.generated";

interface Options {
  fetchPolicy?: WatchQueryFetchPolicy;
  skip?: boolean;
  screenName?: string;
}

/** The promotion that the server has for the top of a screen. */
export function usePromotionsScreenHeader({
  fetchPolicy = "cache-and-network",
  skip = false,
  screenName,
}: Options = {}) {
  const { data, error, interactive, refetch } = useQuerySignal(PromotionsScreenHeaderDocument, {
    variables: { screenName },
    fetchPolicy,
    skip,
    notifyOnNetworkStatusChange: true,
    // Nobody misses it.
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventIds: ["order_confirmed", "user_registered", "tovo_cash_campaign_claimed"],
    observer() {
      // What was known stays when no answer comes.
      if (!skip) refetch().catch(() => undefined);
    },
  });
  const first = useComputed(() => data.value?.promotions?.nodes[0]);
  return {
    promotionsScreenHeader: useComputed(() => {
      const display = first.value?.display;
      return display?.__typename === "PromotionsScreenHeader" ? display : undefined;
    }),
    promotionHandle: useComputed(() => first.value?.handle ?? "unknown"),
    data,
    error,
    interactive,
    refetch,
  };
}
