import { t } from "@/core/i18n/translator";
import type { CategoryFilter } from "./filtersState";

const categoryGid = "gid://corvane/ProductCategory/0";

/** Stands for no category in particular. */
export const rootCategory = {
  __typename: "ProductCategory",
  categoryGid,
  categoryIds: [0],
  get name() {
    return t("Filters.Category.RootRowTitle");
  },
  hasChildren: true,
  filters: [],
  path: [{ __typename: "ProductCategory", categoryGid }],
} as const satisfies CategoryFilter;
