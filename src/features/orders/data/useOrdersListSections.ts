import { useEffect, useMemo } from "react";
import { t } from "@/core/i18n/translator";
import { log } from "@/observability/metrics";
import { keyOfNode, type ListedNode } from "./useOrdersPages";

/** The place of a section that loads what it shows itself. */
type Slot = Record<string, never>;
export type OrdersSectionItem = ListedNode | Slot;

export interface OrdersSection {
  key: "ongoing_orders" | "upcoming_payments" | "buy_again" | "past_orders";
  data: readonly OrdersSectionItem[];
  headerText?: string;
  /** In the list, from 0. */
  index: number;
}

const SLOT: readonly Slot[] = [{}];

export const isNode = (item: OrdersSectionItem): item is ListedNode => "__typename" in item;

export const isSupportedByOrderDeliveriesListFeedItems = (node: ListedNode) =>
  node.__typename === "Order" ? !node.archived : node.__typename === "Delivery" && node.state !== "ARCHIVED";

export const isPast = (node: ListedNode) =>
  node.__typename === "Order" ? !!node.displayAsPastOrder : node.state === "PAST";

interface Options {
  orders: readonly ListedNode[];
  hasMoreOrders: boolean;
}

/** What is still on its way, what is left to pay, what to buy again, and what has come. */
export function useOrdersListSections({ orders, hasMoreOrders }: Options) {
  const items = useReportDuplicateItems(
    useMemo(() => orders.filter(isSupportedByOrderDeliveriesListFeedItems), [orders]),
  );
  return useMemo(() => {
    const ongoing = items.filter((node) => !isPast(node));
    const past = items.filter(isPast);
    const sections: Omit<OrdersSection, "index">[] = [];
    if (items.length) {
      if (ongoing.length) sections.push({ key: "ongoing_orders", data: ongoing });
      sections.push({ key: "upcoming_payments", data: SLOT });
      // Or the shelf would move down with each page of orders under way.
      if (past.length || !hasMoreOrders) sections.push({ key: "buy_again", data: SLOT });
      if (past.length)
        sections.push({ key: "past_orders", data: past, headerText: t("OrdersList.PastOrders") });
    }
    return {
      sections: sections.map((section, index): OrdersSection => ({ ...section, index })),
      showArchivedOrdersButton: !past.length && !hasMoreOrders,
    };
  }, [items, hasMoreOrders]);
}

/** The items without repetitions, which are the server's fault and reported. */
export function useReportDuplicateItems(items: readonly ListedNode[]) {
  const { unique, counts } = useMemo(() => {
    const found = new Map<string, number>();
    const first = items.filter((node) => {
      const count = (found.get(keyOfNode(node)) ?? 0) + 1;
      found.set(keyOfNode(node), count);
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
