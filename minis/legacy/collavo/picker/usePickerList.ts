/*
 * Turns the picker's product lists into the sections to render, together with the paging and
 * loading state that belong to them. Rows are built in one memo, then the query picks a side:
 * results alone, or saved and recent products.
 */
import { useMemo } from "react";
import { usePickerContext } from "./PickerProvider";
import { rowsOf } from "./ProductRow";

/** What the picker shows: what was found, or with nothing to search for the user's own products. */
export function usePickerList() {
  const { favorites, recentlyViewed, searchResults, ...picker } = usePickerContext();
  // Typing changes the context but not these three lists, so their rows keep their identity
  // between keystrokes.
  const data = useMemo(
    () => ({ saved: rowsOf(favorites), recent: rowsOf(recentlyViewed), found: rowsOf(searchResults) }),
    [favorites, recentlyViewed, searchResults],
  );
  const found = {
    title: "Results",
    data: data.found,
    hasNextPage: picker.hasSearchNextPage,
    loadMore: picker.loadMoreSearch,
  };
  const saved = {
    title: "Saved",
    data: data.saved,
    hasNextPage: picker.hasFavoritesNextPage,
    loadMore: picker.loadMoreFavorites,
  };
  const recent = {
    title: "Recently viewed",
    data: data.recent,
    hasNextPage: picker.hasRecentNextPage,
    loadMore: picker.loadMoreRecent,
  };
  // A query of mere spaces trims to an empty string and counts as no search.
  const isSearch = !!picker.searchQuery.trim();
  // Sections without rows drop out, title included, so `sections` may be empty even when nothing
  // is loading.
  return {
    isSearch,
    sections: (isSearch ? [found] : [saved, recent]).filter((section) => section.data.length),
    isLoading: isSearch ? picker.searchLoading : picker.loading,
    hasFailed: isSearch ? picker.hasSearchFailed : picker.hasFailed,
    refetch: isSearch ? picker.refetchSearch : picker.refetch,
  };
}
