import { useEffect, useMemo, useState } from "react";
import {
  isSupportedByOrderDeliveriesListFeedItems,
  useReportDuplicateItems,
} from "@/features/orders/data/useOrdersListSections";
import { useOrdersPages } from "@/features/orders/data/useOrdersPages";
import { Box } from "@/shared/components/box/Box";
import { OrdersSearchResultsList } from "./OrdersSearchResultsList";

/** Milliseconds without another letter. */
const BEFORE_ASKING = 250;

/** The user's orders and packages that fit what is typed. Stands under a search input. */
export function OrdersSearchSheetContent({ searchQuery }: { searchQuery: string }) {
  const typed = searchQuery.trim();
  const [settled, setSettled] = useState(typed);
  useEffect(() => {
    const timer = setTimeout(setSettled, BEFORE_ASKING, typed);
    return () => clearTimeout(timer);
  }, [typed]);
  // An emptied input has no results at once.
  const query = typed && settled;

  const pages = useOrdersPages({ searchQuery: query }, { skip: !query, fetchPolicy: "network-only" });
  const nodes = pages.nodes.value;
  const found = useMemo(
    () => (query ? nodes.filter(isSupportedByOrderDeliveriesListFeedItems) : []),
    [query, nodes],
  );
  return (
    <Box flex={1} backgroundColor="bg-fill">
      <OrdersSearchResultsList
        searchQuery={query}
        deliveries={useReportDuplicateItems(found)}
        loading={!!query && pages.isLoading.value}
        hasFailed={!!query && pages.hasFailed.value}
        onRetry={pages.refresh}
        hasNextPage={found.length > 0 && pages.hasNextPage.value}
        onListEndReached={pages.fetchMore}
      />
    </Box>
  );
}
