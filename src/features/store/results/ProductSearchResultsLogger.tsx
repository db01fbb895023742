import { NetworkStatus } from "@apollo/client";
import { useIsFocused } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useRef } from "react";
import { useActions } from "@/core/state/hooks";
import { useProductSearch } from "@/features/store/search/productSearch";
import { useProductSearchAnalytics } from "@/features/store/search/productSearchAnalytics";

/** Reports each page that the search around it brings to the screen in front. */
export function ProductSearchResultsLogger() {
  const { products, networkStatus, selectedFilters } = useProductSearch();
  const logger = useProductSearchAnalytics();
  const isFocused = useIsFocused();
  /** Of the products found with these filters. */
  const reported = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: other filters begin a session.
  useLayoutEffect(() => {
    reported.current = 0;
    logger.onStartSession();
  }, [selectedFilters, logger]);

  const ids = products.map(({ id }) => id);
  const { send } = useActions(() => ({
    reportNew() {
      if (!isFocused || networkStatus !== NetworkStatus.ready) return;
      const productIds = ids.slice(reported.current);
      reported.current += productIds.length;
      logger.onSearchResultsReceived({
        filters: selectedFilters,
        productIds,
        queryString: selectedFilters.query ?? "",
      });
    },
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: for other results only, not when the user comes back.
  useEffect(() => send.reportNew(), [networkStatus, ids.join(), logger, send]);
  return null;
}
