import { t } from "@/core/i18n/translator";
import type { FiltersState } from "../filters/filtersState";

type Category = FiltersState["category"];

/** Of "gid://corvane/ProductCategory/12?version=2" the 12. */
const numericIdOf = (gid: string) => Number.parseInt(gid.split("/").at(-1) ?? "", 10);

/** Names the chosen category. The root of all narrows nothing, so it has no name here. */
export function getCategoryTitle(category: Category): string | undefined {
  if (!category || typeof category === "number" || !category.categoryGid) return undefined;
  const { categoryGid, hasChildren, name } = category;
  if (numericIdOf(categoryGid) === 0) return undefined;
  return hasChildren
    ? t("Filters.Category.ParentRowTitle", { parentCategoryTitle: name })
    : (name ?? undefined);
}

/** The category is the one with this id, or lies in it. */
export const hasCategoryInPath = (category: Category, categoryGid: string) =>
  typeof category === "object" && !!category?.path?.some((each) => each.categoryGid === categoryGid);
