import { type ReactNode, useMemo } from "react";
import { ONLY_AVAILABLE } from "@/features/store/filters/chosenFilters";
import { useStoreScreenContext } from "@/features/store/page/context";
import { ProductSearchResultsLogger } from "@/features/store/results/ProductSearchResultsLogger";
import { ProductSearchProvider, type SearchProxy } from "@/features/store/search/productSearch";
import { ProductSearchAnalyticsProvider } from "@/features/store/search/productSearchAnalytics";
import { useRezeProductSearchAnalyticsLogger } from "@/features/store/search/useRezeProductSearchAnalyticsLogger";
import { useRezeProductSearchProxy } from "@/features/store/search/useRezeProductSearchProxy";
import { idIsRezeAll } from "./useCollection";

interface Config {
  rezeId: string;
  /** Absent for all that the store has. */
  collectionId?: number;
}

/** The first page fills a screen. */
const FIRST_PAGE = 6;

/** Searches among the products of a collection, whatever filters the user chooses. */
const useRezeCollectionProductSearchProxy: SearchProxy<Config> = ({ filters, config }) => {
  const { rezeId, collectionId } = config;
  const ofCollection = useMemo(() => ({ ...filters, collection: collectionId }), [filters, collectionId]);
  return useRezeProductSearchProxy({
    filters: ofCollection,
    config: {
      rezeId,
      first: FIRST_PAGE,
      fetchPolicy: "cache-and-network",
      searchKind: collectionId === undefined ? "PRODUCT_LIST_PAGE_SEARCH" : "COLLECTION_PAGE_SEARCH",
    },
  });
};

interface Props {
  collectionId: string;
  children: ReactNode;
}

export function CollectionSearch({ collectionId, children }: Props) {
  const { rezeId, reze } = useStoreScreenContext();
  const config = useMemo(
    (): Config => ({ rezeId, collectionId: idIsRezeAll(collectionId) ? undefined : Number(collectionId) }),
    [rezeId, collectionId],
  );
  const logger = useRezeProductSearchAnalyticsLogger({ rezeId, corvaneId: reze.value?.corvaneId });
  return (
    <ProductSearchProvider
      searchProxy={useRezeCollectionProductSearchProxy}
      searchProxyConfig={config}
      defaultFilters={ONLY_AVAILABLE}
    >
      <ProductSearchAnalyticsProvider value={logger}>
        <ProductSearchResultsLogger />
        {children}
      </ProductSearchAnalyticsProvider>
    </ProductSearchProvider>
  );
}
