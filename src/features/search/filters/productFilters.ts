import type { FiltersState } from "./filtersState";
import type { FilterOptionFragment, ProductFilterFragment } from "./productFilter.generated";

/** What the server lets users narrow a search by. */
export type ProductFilter = ProductFilterFragment;
export type FilterOption = FilterOptionFragment;

type Configuration = NonNullable<ProductFilter["configurations"]>[number];
type Kind = Configuration["__typename"];
type ConfigurationOf<Name extends Kind> = Extract<Configuration, { __typename: Name }>;

export const isFilterConfiguration = <Name extends Kind>(
  configuration: Configuration,
  name: Name,
): configuration is ConfigurationOf<Name> => configuration.__typename === name;

export const isProductFilterChipConfiguration = (configuration: Configuration) =>
  isFilterConfiguration(configuration, "ProductFilterChipConfiguration");

export const isProductFilterSheetConfiguration = (configuration: Configuration) =>
  isFilterConfiguration(configuration, "ProductFilterSheetConfiguration");

const getConfiguration = <Name extends Kind>({ configurations }: ProductFilter, name: Name) =>
  configurations?.find((each) => isFilterConfiguration(each, name)) as ConfigurationOf<Name> | undefined;

/** How the filter stands as a row in the sheet of all filters. */
export const getSheetConfiguration = (filter: ProductFilter) =>
  getConfiguration(filter, "ProductFilterSheetConfiguration");

/** How it stands as a button in the bar above the results. */
export const getPillConfiguration = (filter: ProductFilter) =>
  getConfiguration(filter, "ProductFilterPillConfiguration");

/** How it stands as tiles that lead into smaller categories. */
export const getChipConfiguration = (filter: ProductFilter) =>
  getConfiguration(filter, "ProductFilterChipConfiguration");

/** The filters for one place, as the server orders them there. One without a position stays beside its neighbours. */
export function getOrderedFilters(
  filters: readonly ProductFilter[] | null | undefined,
  getConfigurationOf: (filter: ProductFilter) => { position: number | null } | undefined,
): ProductFilter[] {
  const placed = (filters ?? []).flatMap((filter) => {
    const configuration = getConfigurationOf(filter);
    return configuration ? [{ filter, position: configuration.position }] : [];
  });
  placed.sort((a, b) => (a.position && b.position ? a.position - b.position : 0));
  return placed.map(({ filter }) => filter);
}

export const getFiltersWithChipConfig = (filters: readonly ProductFilter[] | null | undefined) =>
  getOrderedFilters(filters, getChipConfiguration);

/** What a press on a toggle's button sets. Null clears the filter; undefined means that there is nothing to toggle. */
export function getToggledValue(filter: ProductFilter, filters: FiltersState): unknown {
  const pill = getPillConfiguration(filter);
  if (pill?.filterKind !== "TOGGLE") return undefined;
  const value = filters[filter.key] ?? null;
  const isChecked = pill.options?.find((option) => option.value === value)?.configuration?.checked ?? false;
  return pill.options?.find(({ configuration }) => configuration?.checked === !isChecked)?.value;
}

/**
 * Newly fetched filters for a sheet that was opened with others. Each keeps the options that it had then, unless the
 * server says that they depend on what else is chosen.
 */
export const mergeUpdatedFilterOptions = (
  filters: readonly ProductFilter[],
  openedWith: readonly ProductFilter[] | null | undefined,
): ProductFilter[] =>
  filters.map((filter) => {
    const former = openedWith?.find(({ key }) => key === filter.key);
    if (!former || getSheetConfiguration(filter)?.refreshOptionsOnUpdate) return filter;
    const options = getSheetConfiguration(former)?.options ?? null;
    return {
      ...filter,
      configurations:
        filter.configurations?.map((configuration) =>
          isProductFilterSheetConfiguration(configuration) ? { ...configuration, options } : configuration,
        ) ?? null,
    };
  });
