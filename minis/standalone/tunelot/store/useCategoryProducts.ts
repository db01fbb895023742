import { useProductSearch } from "@app/minis-sdk";
import { useRef, useState } from "react";
import type { ProductCategory } from "./categories";

const PAGE = 20;

/** What is sold of an artist in one category, page by page. For another category, mount its caller anew. */
export function useCategoryProducts(artistName: string, { keywords: [keyword] }: ProductCategory) {
  // Further keywords would rather find what other artists sell.
  const { products, loading, error, refetch, hasNextPage, fetchMore } = useProductSearch({
    query: `${artistName} ${keyword}`,
    first: PAGE,
  });
  const isAsking = useRef(false);
  const [isLoadingMore, setLoadingMore] = useState(false);

  async function loadMore() {
    if (isAsking.current || !hasNextPage) return;
    isAsking.current = true;
    setLoadingMore(true);
    try {
      await fetchMore();
    } catch (error) {
      // Whoever scrolls on asks again.
      console.log("Error loading more products:", error);
    }
    isAsking.current = false;
    setLoadingMore(false);
  }

  return { products: products ?? [], isLoading: loading, isLoadingMore, error, refetch, loadMore };
}
