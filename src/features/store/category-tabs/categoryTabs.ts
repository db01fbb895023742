import { t } from "@/core/i18n/translator";
import { getChipConfiguration, type ProductFilter } from "@/features/search/filters/productFilters";

/** Of the tab with the products of all categories. */
export const ALL_CATEGORY_ID = -1;

interface Options {
  productFilters?: readonly ProductFilter[];
  /** Leaves out the tab with all products. */
  skipAllCategory?: boolean;
}

/** A tab for each category that the server lets users choose; none where there is nothing to choose. */
export function getCategoryTabsFromFilters({ productFilters, skipAllCategory = false }: Options) {
  const filter = productFilters?.find(({ key }) => key === "category");
  const options = (filter && getChipConfiguration(filter)?.options) ?? [];
  const tabs = options.map(({ value, label }) => ({ id: value as string | number, title: label ?? "" }));
  if (tabs.length === 0 || skipAllCategory) return tabs;
  return [{ id: ALL_CATEGORY_ID, title: t("Store.CategoryTabBar.AllCategoriesTitle") }, ...tabs];
}
