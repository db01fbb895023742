import type { ProductModel } from "@/features/feed/types";
import type { ProductPageRequest } from "@/shop/product/useNavigateToProductPage";

export type ProductTarget = Pick<
  ProductModel,
  "id" | "url" | "title" | "defaultVariantId" | "isProductDiscoveryEligible" | "reze"
>;

/** What opens the page of a card's product. The caller says where the user comes from. */
export const productPageOf = (item: ProductTarget): ProductPageRequest => ({
  productId: item.id,
  variantId: item.defaultVariantId,
  productTitle: item.title,
  webUrl: item.url,
  brokerId: item.reze?.id,
  rezeName: item.reze?.name ?? undefined,
  rezeHasNativePagesEnabled: item.reze?.nativeProductPagesEnabled,
  isProductDiscoveryEligible: item.isProductDiscoveryEligible,
});
