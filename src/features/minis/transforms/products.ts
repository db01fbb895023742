import type { MiniProduct } from "@app/minis-platform";
import { CorvaneGID } from "@/navigation/links/globalIds";
import type { MinisProductFragment } from "./records.generated";

export const transformToProduct = (product: MinisProductFragment): MiniProduct => ({
  id: CorvaneGID.product(product.id).URI,
  title: product.title ?? "",
  featuredImage: product.images?.[0],
  reze: { id: CorvaneGID.reze(product.reze?.corvaneId ?? "").URI, name: product.reze?.name ?? "" },
  // The server has its number alone, with which no mini could save the product.
  defaultVariantId: product.defaultVariantId
    ? CorvaneGID.productVariant(product.defaultVariantId).URI
    : undefined,
  isFavorited: Boolean(product.inDefaultProductList),
  price: product.price,
  compareAtPrice: product.originalPrice ?? undefined,
  reviewAnalytics: {
    averageRating: product.reviewAnalytics?.averageRating,
    reviewCount: product.reviewAnalytics?.count,
  },
  referral: product.referral,
});
