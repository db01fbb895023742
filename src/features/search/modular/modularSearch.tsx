import { NetworkStatus } from "@apollo/client";
import { createContext, type ReactNode, useContext, useMemo, useState } from "react";
import type { FiltersState } from "../filters/filtersState";
import type { ProductFilter } from "../filters/productFilters";

/** A group of results, such as products or stores. */
export interface SearchModule {
  id: string;
}

interface ModularSearch {
  modules: readonly SearchModule[];
  isLoading: boolean;
  networkStatus: NetworkStatus;
  results?: { pageInfo: { hasNextPage: boolean } };
  fetchMore: () => void;
  productFilters: readonly ProductFilter[];
  selectedFilters: FiltersState;
  setSelectedFilters: (filters: FiltersState) => void;
}

const nothingFound: ModularSearch = {
  modules: [],
  isLoading: false,
  networkStatus: NetworkStatus.ready,
  fetchMore: () => undefined,
  productFilters: [],
  selectedFilters: {},
  setSelectedFilters: () => undefined,
};

const ModularSearchContext = createContext(nothingFound);

export const useModularSearch = () => useContext(ModularSearchContext);

interface Props {
  defaultFilters: FiltersState;
  /** The global id of a category to look around in. */
  categoryBrowseId?: string;
  children: ReactNode;
}

/** Runs a search for the views in it. TODO(search): it finds nothing yet. */
export function ModularSearchProvider({ defaultFilters, children }: Props) {
  const [selectedFilters, setSelectedFilters] = useState(defaultFilters);
  const search = useMemo(() => ({ ...nothingFound, selectedFilters, setSelectedFilters }), [selectedFilters]);
  return <ModularSearchContext value={search}>{children}</ModularSearchContext>;
}
