import { NetworkStatus } from "@apollo/client";
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useMemo,
  useState,
} from "react";
import type { FiltersState } from "@/features/search/filters/filtersState";
import type { ProductFilter } from "@/features/search/filters/productFilters";
import type { FetchNextPage } from "@/navigation/chrome/useNextPage";
import type { RezeProductSearchQuery } from "./rezeProductSearch.generated";

type ProductSearchAnswer = NonNullable<RezeProductSearchQuery["rezeProductSearch"]>;

interface RunningSearch {
  results?: ProductSearchAnswer;
  loading: boolean;
  networkStatus?: NetworkStatus;
  /** What the server lets users narrow this search by. */
  productFilters: readonly ProductFilter[];
  /** Doesn't reject. */
  refetch: () => Promise<void>;
  fetchMore: FetchNextPage;
}

/** A hook that runs the search of a `ProductSearchProvider`. */
export type SearchProxy<Config> = (search: { filters: FiltersState; config: Config }) => RunningSearch;

interface ProductSearch extends RunningSearch {
  products: ProductSearchAnswer["nodes"];
  totalCount?: number;
  /** What a reset goes back to. */
  defaultFilters: FiltersState;
  selectedFilters: FiltersState;
  setSelectedFilters: Dispatch<SetStateAction<FiltersState>>;
}

const nothing = async () => undefined;
const noProducts: ProductSearchAnswer["nodes"] = [];
const noFilters: FiltersState = {};

const ProductSearchContext = createContext<ProductSearch>({
  products: noProducts,
  loading: false,
  productFilters: [],
  defaultFilters: noFilters,
  selectedFilters: noFilters,
  setSelectedFilters: () => undefined,
  refetch: nothing,
  fetchMore: nothing,
});

/** The search among a store's products around the caller. */
export const useProductSearch = () => useContext(ProductSearchContext);

interface Props<Config> {
  /** The same one as long as the provider stands. */
  searchProxy: SearchProxy<Config>;
  searchProxyConfig: Config;
  /** They win over the server's own. */
  defaultFilters?: FiltersState;
  /** Another record throws away what the user has chosen, so keep it while the screen's parameters stay. */
  initialFilters?: FiltersState;
  children: ReactNode;
}

/** Holds the chosen filters of a screen with a store's products, and what they find. */
export function ProductSearchProvider<Config>({
  searchProxy: useSearch,
  searchProxyConfig,
  defaultFilters = noFilters,
  initialFilters = defaultFilters,
  children,
}: Props<Config>) {
  const [selectedFilters, setSelectedFilters] = useState(initialFilters);
  const [startedWith, setStartedWith] = useState(initialFilters);
  if (startedWith !== initialFilters) {
    setStartedWith(initialFilters);
    setSelectedFilters(initialFilters);
  }

  const { results, loading, networkStatus, productFilters, refetch, fetchMore } = useSearch({
    filters: selectedFilters,
    config: searchProxyConfig,
  });
  const isSilent = networkStatus === NetworkStatus.fetchMore || networkStatus === NetworkStatus.refetch;

  const search = useMemo(
    () => ({
      results,
      products: results?.nodes ?? noProducts,
      totalCount: results?.totalCount ?? undefined,
      loading: loading && !isSilent,
      networkStatus,
      productFilters,
      defaultFilters: {
        ...Object.fromEntries(productFilters.map(({ key, defaultValue }) => [key, defaultValue])),
        ...defaultFilters,
      },
      selectedFilters,
      setSelectedFilters,
      refetch,
      fetchMore,
    }),
    [
      results,
      loading,
      isSilent,
      networkStatus,
      productFilters,
      defaultFilters,
      selectedFilters,
      refetch,
      fetchMore,
    ],
  );
  return <ProductSearchContext value={search}>{children}</ProductSearchContext>;
}
