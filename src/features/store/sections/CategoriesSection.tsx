import { useActions } from "@/core/state/hooks";
import { useNavigateToProductListing } from "@/shop/store/useNavigateToProductListing";
import { CategoryShelf } from "./CategoryShelf";
import type { CategoriesSectionRecord } from "./storeSections";
import { useSectionItemReports } from "./useSectionItemReports";

export type StoreCategory = NonNullable<CategoriesSectionRecord["categories"]>[number];

interface Props {
  categories: CategoriesSectionRecord["categories"];
  rezeId: string;
}

/** The kinds of products that a store has. Each leads to its products. */
export function CategoriesSection({ categories, rezeId }: Props) {
  const reports = useSectionItemReports(rezeId);
  const { navigateToProductListing } = useNavigateToProductListing();
  const { send: actions } = useActions(() => ({
    onCategoryPress({ id }: StoreCategory, index: number) {
      // Presses on categories have always been counted from 1.
      reports.pressed({ entityId: id, xPos: index + 1 });
      navigateToProductListing({ rezeId, category: Number(id) });
    },
    onCategoryImpression: ({ id }: StoreCategory, index: number) =>
      reports.seen({ entityId: id, xPos: index }),
  }));
  if (!categories?.length) return null;
  return <CategoryShelf categories={categories} actions={actions} />;
}
