import { useApolloClient } from "@apollo/client/react";
import { useEffect } from "react";
import { whenIdle } from "@/core/lib/whenIdle";
import { useConst } from "@/core/state/hooks";
import { prefetch } from "@/network/hooks/prefetch";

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
    const loadNew = async () => {
      const orders = ordersIds.filter((id) => !asked.has(id));
      if (!orders.length) return;
      for (const id of orders) asked.add(id);
      // With the screen's own file: alone, its large query would come with the app's first load.
      const { OrderManagementDocument } = await import("./order-page/OrderPageScreen");
      for (const orderId of orders) {
        const variables = { orderId, first: 100 };
        void prefetch(client, OrderManagementDocument, variables, { label: "OrderManagement" });
      }
    };
    // Without its file, the screen asks for it itself.
    const load = () => void whenIdle(() => void loadNew().catch(() => undefined));
    if (!delay) return load();
    const timer = setTimeout(load, delay);
    return () => clearTimeout(timer);
  }, [client, delay, ordersIds, skip, asked]);
}
