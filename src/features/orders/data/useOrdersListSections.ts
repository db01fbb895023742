import { useEffect, useMemo } from "react";
import { log } from "@/observability/metrics";
import type { ListedNode } from "./useDeliveriesOrdersListFilteredQuery";

export interface OrdersSection {
  key: "ongoing_orders" | "past_orders";
  data: readonly ListedNode[];
}

const keyOf = ({ __typename, id }: ListedNode) => `${__typename}:${id}`;

export const isSupportedByOrderDeliveriesListFeedItems = (node: ListedNode) =>
  node.__typename === "Order" ? !node.archived : node.state !== "ARCHIVED";

const isPast = (node: ListedNode) =>
  node.__typename === "Order" ? !!node.displayAsPastOrder : node.state === "PAST";

/** What is still on its way, then what has come. TODO(orders): what to buy again, between them. */
export function useOrdersListSections({ orders }: { orders: readonly ListedNode[] }): OrdersSection[] {
  const items = useReportDuplicateItems(
    useMemo(() => orders.filter(isSupportedByOrderDeliveriesListFeedItems), [orders]),
  );
  return useMemo(() => {
    const sections: OrdersSection[] = [
      { key: "ongoing_orders", data: items.filter((node) => !isPast(node)) },
      { key: "past_orders", data: items.filter(isPast) },
    ];
    return sections.filter(({ data }) => data.length > 0);
  }, [items]);
}

/** The items without repetitions, which are the server's fault and reported. */
export function useReportDuplicateItems(items: readonly ListedNode[]) {
  const { unique, counts } = useMemo(() => {
    const found = new Map<string, number>();
    const first = items.filter((node) => {
      const count = (found.get(keyOf(node)) ?? 0) + 1;
      found.set(keyOf(node), count);
      return count === 1;
    });
    return { unique: first, counts: found };
  }, [items]);

  useEffect(() => {
    if (unique.length === items.length) return;
    log(new Error("Duplicate orders/trackers are found"), {
      duplicateIdOccurences: Object.fromEntries([...counts].filter(([, count]) => count > 1)),
      allIds: items.map(({ id }) => id),
    });
  }, [items, unique, counts]);
  return unique;
}
