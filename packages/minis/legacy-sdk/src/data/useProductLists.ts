// What the user has saved, what they have looked at, and what they search for.
import type { ProductSearchFilters, ProductSearchSortBy } from "@app/minis-schema";
import {
  MinisProductSearchDocument,
  MinisRecentProductsDocument,
  MinisSavedProductsDocument,
  useDelayedText,
  useMinisQuery,
} from "@app/minis-sdk";
import { useProductPages } from "./useProductPages";

export interface ProductListOptions {
  first?: number;
  /** With all that a product comes in. */
  includeVariants?: boolean;
  /** Also those whose picture is hidden until the user wants to see it. */
  includeSensitive?: boolean;
}

const itself = <Product>(product: Product) => product;

export function useFavoritedProducts({
  first = 10,
  includeVariants = false,
  includeSensitive = false,
}: ProductListOptions = {}) {
  const query = useMinisQuery(MinisSavedProductsDocument, {
    variables: { first, includeVariants },
    fetchPolicy: "cache-and-network",
  });
  return useProductPages(query, {
    path: "currentUser.favoritedProducts",
    page: query.data?.currentUser?.favoritedProducts,
    productOf: itself,
    includeSensitive,
  });
}

export function useRecentlyViewedProducts({
  first = 10,
  includeVariants = false,
  includeSensitive = false,
}: ProductListOptions = {}) {
  const query = useMinisQuery(MinisRecentProductsDocument, {
    variables: { first, includeVariants },
    fetchPolicy: "cache-and-network",
  });
  return useProductPages(query, {
    path: "currentUser.recentlyViewedProducts",
    page: query.data?.currentUser?.recentlyViewedProducts,
    productOf: itself,
    includeSensitive,
  });
}

export interface ProductSearch extends ProductListOptions {
  /** What the user is typing: it is searched for once they pause. */
  query?: string | null;
  filters?: ProductSearchFilters;
  sortBy?: ProductSearchSortBy;
  /** Where to begin: the end of an earlier page. */
  after?: string | null;
  skip?: boolean;
}

const found = <Product>({ product }: { product: Product }) => product;

export function useProductSearch({
  query: typed,
  filters,
  sortBy,
  first = 20,
  after,
  skip = false,
  includeVariants = false,
  includeSensitive = false,
}: ProductSearch = {}) {
  const text = useDelayedText(typed);
  const isTyping = text !== (typed || null);
  const query = useMinisQuery(MinisProductSearchDocument, {
    variables: { query: text, filters, sortBy, first, after, includeVariants },
    fetchPolicy: "cache-and-network",
    // Nobody wants to see everything while they type their first word.
    skip: skip || (isTyping && !text),
  });
  const pages = useProductPages(query, {
    path: "productSearch",
    page: query.data?.productSearch,
    productOf: found,
    includeSensitive,
  });
  return { ...pages, loading: pages.loading || (isTyping && !skip) };
}
