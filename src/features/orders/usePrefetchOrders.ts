import { useApolloClient } from "@apollo/client/react";
import { useActions } from "@/core/state/hooks";
import { prefetch } from "@/network/hooks/prefetch";
import { DeliveriesOrdersListFilteredDocument } from "./data/ordersList.generated";
import { createQueryVariables } from "./data/useOrdersPages";
import { useTrackingTabEnabled } from "./tracking-tab/useTrackingTabEnabled";

/** Loads the first page of the orders list ahead, unless the orders tab is a feed. */
export function usePrefetchOrders() {
  const client = useApolloClient();
  const { enabled } = useTrackingTabEnabled(false);
  return useActions(() => ({
    prefetchOrders: async (force = false) => {
      if (enabled) return;
      await prefetch(client, DeliveriesOrdersListFilteredDocument, createQueryVariables(), {
        label: "DeliveriesOrdersListFiltered",
        force,
      });
    },
  })).send;
}
