import { t } from "@/core/i18n/translator";
import type { CategoryFilter, FiltersState } from "../filters/filtersState";
import { rootCategory } from "../filters/rootCategory";

type Category = FiltersState["category"];

/** Of "gid://corvane/ProductCategory/12?version=2" the 12. */
const numericIdOf = (gid: string) => Number.parseInt(gid.split("/").at(-1) ?? "", 10);

/** Names the chosen category. The root of all narrows nothing, so it has no name here. */
export function getCategoryTitle(category: Category): string | undefined {
  if (!category || typeof category === "number" || !category.categoryGid) return undefined;
  const { categoryGid, hasChildren, name } = category;
  // A link may leave out the name.
  if (!name || numericIdOf(categoryGid) === 0) return undefined;
  return hasChildren ? t("Filters.Category.ParentRowTitle", { parentCategoryTitle: name }) : name;
}

interface Level {
  /** Whose parts are listed. Without one, the largest categories are. */
  parentCategory?: CategoryFilter;
  /** Any category of the same taxonomy: the ids of some have a version. */
  selectedCategory?: Category;
}

/** What a level of the categories begins with. */
export function getDefaultFirstVersionedCategory({
  parentCategory,
  selectedCategory,
}: Level): CategoryFilter {
  if (parentCategory) return parentCategory;
  const gid = typeof selectedCategory === "object" ? selectedCategory?.categoryGid : undefined;
  const version = new URLSearchParams(gid?.split("?")[1]).get("version");
  return version
    ? { ...rootCategory, categoryGid: `${rootCategory.categoryGid}?version=${version}` }
    : rootCategory;
}

/** The category is the one with this id, or lies in it. */
export const hasCategoryInPath = (category: Category, categoryGid: string) =>
  typeof category === "object" && !!category?.path?.some((each) => each.categoryGid === categoryGid);
