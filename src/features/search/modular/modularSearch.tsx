import { NetworkStatus } from "@apollo/client";
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from "react";
import { useActions } from "@/core/state/hooks";
import { useCardWidth } from "@/features/feed/sizes/cardWidth";
import type { FetchNextPage } from "@/navigation/chrome/useNextPage";
import { fetchNextPage } from "@/network/hooks/fetchNextPage";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import type { FiltersState } from "../filters/filtersState";
import type { ProductFilter } from "../filters/productFilters";
import { serializeFiltersV2 } from "../filters/serializeFilters";
import {
  productSearchModularDocument,
  type productSearchModularQuery,
  type SearchModuleFragment,
} from "./search.generated";
import { type SearchModule, toSearchModules } from "./searchModules";
import { useMerchantTrustProductsEnabled } from "./useMerchantTrustProductsEnabled";

interface ModularSearch {
  modules: readonly SearchModule[];
  /** Nothing is there to show yet. */
  isLoading: boolean;
  /** Of a search that has found nothing to show. */
  error: unknown;
  networkStatus: NetworkStatus;
  results?: productSearchModularQuery["productSearchModular"];
  fetchMore: FetchNextPage;
  /** Doesn't reject. */
  refetch: () => Promise<void>;
  productFilters: readonly ProductFilter[];
  /** What the search began with. */
  defaultFilters: FiltersState;
  selectedFilters: FiltersState;
  setSelectedFilters: (filters: FiltersState) => void;
}

const nothing = async () => undefined;

const noSearch: ModularSearch = {
  modules: [],
  isLoading: false,
  error: undefined,
  networkStatus: NetworkStatus.ready,
  fetchMore: nothing,
  refetch: nothing,
  productFilters: [],
  defaultFilters: {},
  selectedFilters: {},
  setSelectedFilters: () => undefined,
};

const ModularSearchContext = createContext(noSearch);

/** The search around the caller. */
export const useModularSearch = () => useContext(ModularSearchContext);

interface Props {
  defaultFilters: FiltersState;
  /** Chosen before the search begins. */
  initialFilters?: FiltersState;
  /** The ids of products that the results shall resemble. */
  similarTo?: readonly string[];
  /** The global id of a category to look around in. */
  categoryBrowseId?: string;
  /** Without a query there is nothing to search for. */
  skipIfNoQuery?: boolean;
  children: ReactNode;
}

const PAGE = 20;

/** Runs a search for the views in it. */
export function ModularSearchProvider({
  defaultFilters,
  initialFilters,
  similarTo,
  categoryBrowseId,
  skipIfNoQuery = false,
  children,
}: Props) {
  const [selectedFilters, setSelectedFilters] = useState({ ...defaultFilters, ...initialFilters });
  const isIdle = skipIfNoQuery && !selectedFilters.query;
  // Not for what a store suggests: that looks the same in any case.
  const { expose } = useMerchantTrustProductsEnabled();
  useEffect(() => {
    if (!isIdle) expose();
  }, [isIdle, expose]);

  const variables = {
    query: selectedFilters.query,
    filter: serializeFiltersV2(selectedFilters),
    similarTo: similarTo?.length ? [...similarTo] : undefined,
    categoryBrowseId,
    includeTovoCashOfferMerchants: true,
    first: PAGE,
  };
  const query = useQuerySignal(productSearchModularDocument, {
    variables,
    skip: isIdle,
    fetchPolicy: "network-only",
    notifyOnNetworkStatusChange: true,
    useDefaultErrorHandling: false,
  });
  const data = query.data.value;
  const results = data?.productSearchModular;
  const networkStatus = query.networkStatus.value;
  const error = data ? undefined : query.error.value;
  // New filters take the results away, but not the bar in which they were chosen.
  const [productFilters, setProductFilters] = useState<readonly ProductFilter[]>([]);
  const answered = results?.productFilters;
  if (answered && answered !== productFilters) setProductFilters(answered);

  const { send } = useActions(() => ({
    fetchMore: () =>
      fetchNextPage(query, "productSearchModular", (after) => ({ ...variables, after }), {
        shown: () => variables,
      }),
    async refetch() {
      await query.refetch().catch(() => undefined);
    },
  }));

  const isLoading = !isIdle && !data && !error;
  const modules = useSearchModules(results?.nodes);
  const search = useMemo(
    () => ({
      ...send,
      modules,
      isLoading,
      error,
      networkStatus,
      results,
      productFilters,
      defaultFilters,
      selectedFilters,
      setSelectedFilters,
    }),
    [
      send,
      modules,
      isLoading,
      results,
      error,
      networkStatus,
      productFilters,
      defaultFilters,
      selectedFilters,
    ],
  );
  return <ModularSearchContext value={search}>{children}</ModularSearchContext>;
}

function useSearchModules(nodes?: readonly SearchModuleFragment[]) {
  const { cardWidth, fullCardWidth } = useCardWidth("GRID");
  const { thumbnailCardWidth } = useCardWidth("SHELF");
  const { isTreatment: showsStores } = useMerchantTrustProductsEnabled();
  return useMemo(
    () => toSearchModules(nodes ?? [], { cardWidth, thumbnailCardWidth, fullCardWidth, showsStores }),
    [nodes, cardWidth, thumbnailCardWidth, fullCardWidth, showsStores],
  );
}

interface GivenProps {
  query: string;
  nodes?: readonly SearchModuleFragment[];
  isLoading: boolean;
  children: ReactNode;
}

/** Lets the views of a search show what another query has found. */
export function FoundModulesProvider({ query, nodes, isLoading, children }: GivenProps) {
  const modules = useSearchModules(nodes);
  const search = useMemo(
    () => ({ ...noSearch, modules, isLoading, selectedFilters: { query } }),
    [modules, isLoading, query],
  );
  return <ModularSearchContext value={search}>{children}</ModularSearchContext>;
}
