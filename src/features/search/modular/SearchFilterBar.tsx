import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import type { FiltersState } from "../filters/filtersState";
import type { ProductFilter } from "../filters/productFilters";

interface Props {
  loading: boolean;
  filters: readonly ProductFilter[];
  /** Opens the screen of one filter. */
  showFilters: (filter: ProductFilter) => void;
  filtersState: FiltersState;
  setFilter: (filters: FiltersState) => void;
  reportOnFilterPress: (filter: ProductFilter) => void;
}

/** TODO(search): the filters of the results, as a row of buttons. */
export const SearchFilterBar = (_: Props) => null;

/** TODO(search): opens the filters' sheet. */
export const useModularSearchFilterSheet = () => ({ showFilters: (_: ProductFilter) => undefined });

export const SearchFilterBarPlaceholder = () => (
  <HStack gap="space-8" paddingHorizontal="screen-margin">
    {[72, 96, 84].map((width) => (
      <PlaceholderBox key={width} width={width} height={36} borderRadius="radius-max" />
    ))}
  </HStack>
);
