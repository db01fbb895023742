import { t } from "@/core/i18n/translator";
import { type FiltersState, getSelectedFilterCount } from "@/features/search/filters/filtersState";
import { getSheetConfiguration, type ProductFilter } from "@/features/search/filters/productFilters";

/** One way to say how much a search has found. */
export interface MessageFormat {
  isSatisfied: (selectedFilters: FiltersState) => boolean;
  getMessage: (
    selectedFilters: FiltersState,
    productFilters: readonly ProductFilter[],
    count: number,
  ) => string;
}

/** Says it in the first way that suits the chosen filters. */
export class MessageFormatter {
  constructor(private readonly formats: readonly MessageFormat[]) {}

  format(selectedFilters: FiltersState, productFilters: readonly ProductFilter[], count: number) {
    return this.formats
      .find((format) => format.isSatisfied(selectedFilters))
      ?.getMessage(selectedFilters, productFilters, count);
  }
}

const counted = (count: number) => ({ count, totalCount: count });
const isOnly = (key: string) => (filters: FiltersState) =>
  getSelectedFilterCount(filters) === 1 && Boolean(filters[key]);

export const defaultMessage = (count: number) =>
  t("ProductSearch.SearchResultsCount.DefaultCount", counted(count));

export const ProductCountFormat: MessageFormat = {
  isSatisfied: () => true,
  getMessage: (_, __, count) => t("Store.SearchResultsCount.NoFilterProductCount", counted(count)),
};

export const OnSaleFormat: MessageFormat = {
  isSatisfied: isOnly("onSale"),
  getMessage: (_, __, count) => t("ProductSearch.SearchResultsCount.OnSaleCount", counted(count)),
};

export const InStockFormat: MessageFormat = {
  isSatisfied: isOnly("inStock"),
  getMessage: (_, __, count) => t("ProductSearch.SearchResultsCount.InStockCount", counted(count)),
};

export const SortByFormat: MessageFormat = {
  isSatisfied: isOnly("sortBy"),
  getMessage({ sortBy }, productFilters, count) {
    const sorting = productFilters.find(({ key }) => key === "sortBy");
    const options = sorting && getSheetConfiguration(sorting)?.options;
    const filter = options?.find(({ value }) => value === sortBy)?.label;
    return filter
      ? t("ProductSearch.SearchResultsCount.CountForSortBy", { ...counted(count), filter })
      : defaultMessage(count);
  },
};

export const ManyFiltersFormat: MessageFormat = {
  isSatisfied: (filters) => getSelectedFilterCount(filters) > 1,
  getMessage: (_, __, count) => t("ProductSearch.SearchResultsCount.ManyFiltersCount", counted(count)),
};
