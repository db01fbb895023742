import type { StyleProp, ViewStyle } from "react-native";
import type { ChipProps } from "@/shared/components/forms/Chip";
import { HStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { usePricingCurrency } from "@/shop/account/usePricingCurrency";
import { type DirectRouteParams, routeOfKind } from "../filter-sheet/routes";
import type { FiltersState } from "../filters/filtersState";
import {
  getOrderedFilters,
  getPillConfiguration,
  getSheetConfiguration,
  getToggledValue,
  type ProductFilter,
} from "../filters/productFilters";
import { FilterTrain } from "./FilterTrain";
import {
  DefaultButtonPropsFactory,
  type FilterBarEntry,
  type FilterButtonProps,
  isFilterActive,
  type PillConfiguration,
} from "./filterButtons";

interface Props {
  filters: readonly ProductFilter[];
  filtersState: FiltersState;
  setFilter: (filters: FiltersState) => void;
  /** Opens the sheet of all filters, or the screen of one. */
  showFilters: (params?: DirectRouteParams) => void;
  reportOnFilterPress: (filter: ProductFilter) => void;
  loading?: boolean;
  filterButtonPropsFactory?: (
    entry: FilterBarEntry,
    configuration: PillConfiguration,
    filtersState: FiltersState,
  ) => FilterButtonProps;
  variant?: ChipProps["variant"];
  containerStyle?: StyleProp<ViewStyle>;
  removePaddingBottom?: boolean;
}

/** The filters of the results, as a row of buttons. */
export function SearchFilterBar({
  filters,
  filtersState,
  setFilter,
  showFilters,
  reportOnFilterPress,
  loading = false,
  filterButtonPropsFactory,
  ...row
}: Props) {
  const currency = usePricingCurrency();
  const pills = getOrderedFilters(filters, getPillConfiguration).map((filter) => {
    const configuration = getPillConfiguration(filter) as PillConfiguration;
    return { filter, configuration, entry: { ...entryOf(filter, configuration, filtersState), currency } };
  });
  if (!pills.length) return loading ? <SearchFilterBarPlaceholder /> : null;

  const isAnyActive = filters.some((filter) => isChosen(filter, filtersState));
  const press = (key: string) => {
    const pill = pills.find(({ filter }) => filter.key === key);
    if (!pill) return;
    const { filter, configuration } = pill;
    reportOnFilterPress(filter);
    const route = configuration.filterKind && routeOfKind[configuration.filterKind];
    if (configuration.filterKind === "TOGGLE") {
      const value = getToggledValue(filter, filtersState);
      if (value !== undefined) setFilter({ ...filtersState, [key]: value ?? undefined });
    } else if (route) {
      const config = getSheetConfiguration(filter) ?? configuration;
      showFilters({
        route,
        keyPath: key,
        config,
        options: config.options,
        defaultValue: filter.defaultValue,
      });
    } else {
      showFilters();
    }
  };
  return (
    <FilterTrain
      testID="FILTER_BAR"
      filters={pills.map(({ entry, configuration }) =>
        filterButtonPropsFactory
          ? filterButtonPropsFactory(entry, configuration, filtersState)
          : DefaultButtonPropsFactory(entry, configuration, isAnyActive),
      )}
      onPress={press}
      {...row}
    />
  );
}

/** Also where the bar has no button for it. Everybody has a place that parcels go to. */
const isChosen = (filter: ProductFilter, { [filter.key]: currentValue }: FiltersState) =>
  !filter.configurations?.some((each) => "filterKind" in each && each.filterKind === "SHIPS_TO") &&
  isFilterActive({ currentValue, defaultValue: filter.defaultValue });

function entryOf(filter: ProductFilter, { filterKind, options }: PillConfiguration, state: FiltersState) {
  const { key, defaultValue } = filter;
  const value = state[key];
  const active =
    filterKind === "TOGGLE"
      ? (options?.find((option) => option.value === (value ?? null))?.configuration?.checked ?? false)
      : isFilterActive({ currentValue: value, defaultValue });
  return { key, active, value, defaultValue };
}

export const SearchFilterBarPlaceholder = () => (
  <HStack gap="space-4" paddingHorizontal="screen-margin" paddingBottom="space-8">
    {[36, 96, 72, 84].map((width) => (
      <PlaceholderBox key={width} width={width} height={36} borderRadius="radius-8" />
    ))}
  </HStack>
);
