import {
  filterOutGifProducts,
  useFavoritedProducts,
  useProductSearch,
  useRecentlyViewedProducts,
} from "@app/minis-legacy-sdk";
import { createContext, type PropsWithChildren, useContext, useMemo, useState } from "react";

const PER_PAGE = 9;
const SEARCH_PER_PAGE = 29;
const MAX_RESULTS = 300;

const PickerContext = createContext<ReturnType<typeof usePicker> | null>(null);

/** Has the products to choose from ready before the picker is opened. */
export const PickerProvider = ({ children }: PropsWithChildren) => (
  <PickerContext value={usePicker()}>{children}</PickerContext>
);

export function usePickerContext() {
  const picker = useContext(PickerContext);
  if (!picker) throw new Error("usePicker must be used within a PickerProvider");
  return picker;
}

function usePicker() {
  const [searchQuery, handleSearch] = useState("");
  const saved = useFavoritedProducts({ first: PER_PAGE });
  const recent = useRecentlyViewedProducts({ first: PER_PAGE });
  const search = useProductSearch({
    first: SEARCH_PER_PAGE,
    query: searchQuery.trim(),
    skip: !searchQuery.trim(),
  });
  // Nothing moves on a board.
  const favorites = useMemo(() => filterOutGifProducts(saved.products), [saved.products]);
  const recentlyViewed = useMemo(() => filterOutGifProducts(recent.products), [recent.products]);
  const searchResults = useMemo(() => filterOutGifProducts(search.products), [search.products]);
  return {
    searchQuery,
    handleSearch,
    searchResults,
    favorites,
    recentlyViewed,
    loading: saved.loading || recent.loading,
    searchLoading: search.loading,
    hasFavoritesNextPage: saved.hasNextPage,
    hasRecentNextPage: recent.hasNextPage,
    hasSearchNextPage: search.hasNextPage && searchResults.length < MAX_RESULTS,
    loadMoreFavorites: saved.loadMore,
    loadMoreRecent: recent.loadMore,
    loadMoreSearch: search.loadMore,
    hasFailed: !!(saved.error || recent.error),
    hasSearchFailed: !!search.error,
    refetch: () => Promise.all([saved.refetch(), recent.refetch()]),
    refetchSearch: search.refetch,
  };
}
