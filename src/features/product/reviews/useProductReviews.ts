import { EntityType } from "@/analytics/vocabulary";
import { type LoadedProduct, useProductDetails } from "@/features/product/context";
import type { VariantFilter } from "@/features/reviews/filters/reviewsFilters";
import type { ProductReviewsParams } from "@/features/reviews/lists/ProductReviewsScreen";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { type ReviewsUIComponent, useReportAndPerformInteraction } from "@/shop/reviews/componentReports";

/** A single option is one to choose reviews by. */
function variantFilterOf({ options, variants }: Partial<LoadedProduct> = {}): VariantFilter | undefined {
  const [option, ...others] = options ?? [];
  if (!option || others.length || option.values.length < 2) return undefined;
  const images: Record<string, string> = {};
  for (const { selectedOptions, variantImage } of variants ?? []) {
    const value = selectedOptions?.[0]?.value;
    const url = variantImage?.image?.url;
    if (value && url) images[value] = url;
  }
  return { name: option.name, values: option.values, images };
}

/** The reviews of the page's product: their sum for reports, and the way to the list of all. */
export function useProductReviews() {
  const { product, reze, reviews, selectedVariant } = useProductDetails();
  const navigation = useTovoNavigation();
  const reportInteraction = useReportAndPerformInteraction();
  const { averageRating, totalReviews } = reviews.value ?? {};
  const productId = product.value?.id ?? "";
  const entity = {
    entityType: EntityType.Product,
    entityId: productId,
    averageRating: averageRating ?? undefined,
    totalReviews: totalReviews ?? 0,
  };
  const params: ProductReviewsParams = {
    productId,
    rezeName: reze.value?.name ?? undefined,
    websiteUrl: reze.value?.websiteUrl ?? undefined,
    selectedOptions: selectedVariant.value?.selectedOptions?.map(({ name, value }) => ({ name, value })),
    variantFilter: variantFilterOf(product.value),
  };
  const openAll = (component: ReviewsUIComponent) =>
    reportInteraction(entity, component, () => navigation.push("ProductReviews", params));
  return { entity, params, openAll };
}
