import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { whenIdle } from "@/core/lib/whenIdle";
import { useConst } from "@/core/state/hooks";
import { prefetch } from "@/network/hooks/prefetch";
import { OrderManagementDocument } from "./order-page/orderPage.generated";

interface Options {
  skip?: boolean;
  ordersIds?: readonly string[];
  /** Milliseconds. */
  delay?: number;
}

/** Loads the pages of orders ahead, each once, so that they open at once. */
export function useOrderManagementPrefetch({ skip = false, ordersIds, delay }: Options) {
  const client = useApolloClient();
  const asked = useConst(() => new Set<string>());
  useEffect(() => {
    if (skip || !ordersIds?.length) return;
    const load = () =>
      void whenIdle(() => {
        for (const orderId of ordersIds) {
          if (asked.has(orderId)) continue;
          asked.add(orderId);
          void prefetch(
            client,
            OrderManagementDocument,
            { orderId, first: 100 },
            { label: "OrderManagement" },
          );
        }
      });
    if (!delay) return load();
    const timer = setTimeout(load, delay);
    return () => clearTimeout(timer);
  }, [client, delay, ordersIds, skip, asked]);
}
