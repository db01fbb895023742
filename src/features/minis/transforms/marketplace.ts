// The minis API's own records, as minis in web pages get them. Their ids are global ones already. Of a product's media
// the SDK's `mediaOf` makes what they get.
import type { MiniMoney, MiniProduct, MiniReze } from "@app/minis-platform";
import {
  isMarketplaceProduct,
  type MarketplaceProductFragment,
  type MarketplaceRezeFragment,
  type MinisRezeFragment,
} from "@app/minis-sdk";

export function transformMarketplaceProductToProduct(product: MarketplaceProductFragment): MiniProduct {
  const { id, title, featuredImage, reze, defaultVariant, selectedVariant, reviewAnalytics, referral } =
    product;
  return {
    id,
    title: title ?? "",
    featuredImage,
    reze: { id: reze?.id ?? "", name: reze?.name ?? "" },
    defaultVariantId: defaultVariant?.id,
    isFavorited: Boolean(selectedVariant?.isFavorited ?? defaultVariant?.isFavorited),
    price: amountOf(product.price),
    compareAtPrice: amountOf(product.compareAtPrice),
    reviewAnalytics: {
      averageRating: reviewAnalytics?.averageRating,
      reviewCount: reviewAnalytics?.reviewCount,
    },
    referral,
  };
}

/** Web pages count on a price. */
const amountOf = (price: MiniMoney | null) => ({
  amount: price?.amount ?? "0",
  currencyCode: price?.currencyCode ?? "USD",
});

/** Without what is gone, and without kinds that are newer than the app. */
export const transformMarketplaceProductsToProduct = (records: readonly unknown[] | null | undefined) =>
  (records ?? []).filter(isMarketplaceProduct).map(transformMarketplaceProductToProduct);

const storeOf = (reze: MinisRezeFragment | MarketplaceRezeFragment) => ({
  id: reze.id,
  name: reze.name ?? "",
  isFollowing: Boolean(reze.isFollowing),
  shareUrl: reze.shareUrl,
  primaryDomain: { url: reze.primaryDomain?.url },
  logoImage: reze.logoImage,
});

export const transformBaseRezeFragmentToReze = (reze: MinisRezeFragment): MiniReze => ({
  ...storeOf(reze),
  reviewAnalytics: { averageRating: reze.reviewsAverageRating, reviewCount: reze.reviewsCount ?? 0 },
});

export const transformMarketplaceRezeToReze = (reze: MarketplaceRezeFragment): MiniReze => ({
  ...storeOf(reze),
  reviewAnalytics: {
    averageRating: reze.reviewAnalytics?.averageRating ?? null,
    reviewCount: reze.reviewAnalytics?.reviewCount ?? 0,
  },
});

const isMarketplaceReze = (record: unknown): record is MarketplaceRezeFragment =>
  (record as { __typename?: string } | null | undefined)?.__typename === "MarketplaceReze";

export const transformMarketplaceShopsToShops = (records: readonly unknown[] | null | undefined) =>
  (records ?? []).filter(isMarketplaceReze).map(transformMarketplaceRezeToReze);
