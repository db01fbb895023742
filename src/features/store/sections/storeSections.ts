import type { StorePageData, StoreSectionRecord } from "@/features/store/page/context";
import type { RezeReviewsAnalytics } from "@/features/store/page/reviewsAnalytics";

type Section<Kind extends StoreSectionRecord["__typename"]> = Extract<
  StoreSectionRecord,
  { __typename: Kind }
>;
export type MinisV2SectionRecord = Section<"MinisEntryPointsV2Section">;
export type ProductsSectionRecord = Section<"ProductsSection">;
export type CollectionsSectionRecord = Section<"CollectionsSection">;
export type CategoriesSectionRecord = Section<"CategoriesSection">;
export type ReviewsSectionRecord = Section<"ReviewsSection">;

/** What all sections of a store's page know of it. */
export interface StoreSectionModel {
  pageData: StorePageData;
  reviewsAnalytics: RezeReviewsAnalytics;
}

/** Whether there is anything to draw of a section. The header and the announcements have views of their own. */
export function isRenderableStoreSection(
  section: StoreSectionRecord,
  { showReviewsAnalytics }: Pick<RezeReviewsAnalytics, "showReviewsAnalytics">,
): boolean {
  switch (section.__typename) {
    case "ProductsSection":
      return !!section.products?.nodes.length;
    case "CollectionsSection":
      return !!section.collections?.length;
    case "CategoriesSection":
      return !!section.categories?.length;
    case "ReviewsSection":
      return showReviewsAnalytics && !!section.productReviews?.length;
    case "MinisEntryPointsV2Section":
      return !!section.minisEntryPointsV2?.nodes.length;
    // What stands there is known only later.
    case "MinisExtensionsSection":
      return true;
    default:
      return false;
  }
}
