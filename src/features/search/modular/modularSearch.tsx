import { NetworkStatus } from "@apollo/client";
import { createContext, type ReactNode, useContext, useMemo, useState } from "react";

export type SearchFilters = Readonly<Record<string, unknown>>;

/** A group of results, such as products or stores. */
export interface SearchModule {
  id: string;
}

/** What the user can narrow the results by. */
export interface ProductFilter {
  key: string;
}

interface ModularSearch {
  modules: readonly SearchModule[];
  isLoading: boolean;
  networkStatus: NetworkStatus;
  results?: { pageInfo: { hasNextPage: boolean } };
  fetchMore: () => void;
  productFilters: readonly ProductFilter[];
  selectedFilters: SearchFilters;
  setSelectedFilters: (filters: SearchFilters) => void;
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
  defaultFilters: SearchFilters;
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
