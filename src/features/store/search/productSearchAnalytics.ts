import { createContext, useContext } from "react";
import type { ProductModel } from "@/features/feed/types";
import type { FiltersState } from "@/features/search/filters/filtersState";

/** Reports what the user does with the search inside a store. */
export interface ProductSearchLogger {
  onSearchBarTapped: () => void;
  /** The user has chosen other filters. */
  onStartSession: () => void;
  /** Once for each page, with its products alone. */
  onSearchResultsReceived: (received: {
    filters: FiltersState;
    productIds: readonly string[];
    queryString: string;
  }) => void;
  onSearchResultImpression: (product: ProductModel) => void;
  onSearchResultTapped: (product: ProductModel) => void;
  /** Gets the filter's key. */
  onSearchFilterTapped: (key: string) => void;
  onSearchFilterSubmit: (filters: FiltersState) => void;
}

const nothing = () => undefined;

const ProductSearchAnalyticsContext = createContext<ProductSearchLogger>({
  onSearchBarTapped: nothing,
  onStartSession: nothing,
  onSearchResultsReceived: nothing,
  onSearchResultImpression: nothing,
  onSearchResultTapped: nothing,
  onSearchFilterTapped: nothing,
  onSearchFilterSubmit: nothing,
});

export const ProductSearchAnalyticsProvider = ProductSearchAnalyticsContext.Provider;
export const useProductSearchAnalytics = () => useContext(ProductSearchAnalyticsContext);
