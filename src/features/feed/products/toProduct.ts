import type { RecommendationContext } from "@app/schema";
import { safeParseIntOrUndefined } from "@/core/lib/integers";
import { formatMoneyV2, type MoneyV2, parseValue } from "@/core/money";
import { getAdMetadata } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import type { DiscoveryProduct } from "@/features/feed/serverTypes";
import type { OverlayItems, ProductModel } from "@/features/feed/types";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { getBadge } from "./badges";

type Maybe<Value> = Value | null | undefined;

/** A variant as any of the server's variant types describes it. */
export interface VariantSummary {
  id: string;
  title?: Maybe<string>;
  price?: Maybe<MoneyV2>;
  compareAtPrice?: Maybe<MoneyV2>;
  /** Another name for `compareAtPrice`. */
  originalPrice?: Maybe<MoneyV2>;
  image?: Maybe<ImageRecord>;
  variantImage?: Maybe<{ image?: Maybe<ImageRecord> }>;
  inDefaultProductList?: Maybe<boolean>;
  productLists?: Maybe<readonly { id: string }[]>;
}

export interface ProductInput {
  product: DiscoveryProduct;
  /** The card shows this variant, in place of the product's default one. */
  variant?: Maybe<VariantSummary>;
  /** In points. Without it the picture comes in full size. */
  imageWidth?: number;
  /** Leaves out the picture's preview, so that nothing decodes it. */
  skipThumbhash?: boolean;
  xPos?: number;
  yPos?: number;
  sectionData?: { sectionId?: string; recommendationContext?: Maybe<RecommendationContext> };
  overlayItems?: OverlayItems;
  badgeOptions?: {
    /** Default true: a badge in the top left corner, where `overlayItems` has nothing. */
    includeDefaultBadge?: boolean;
    /** Default true. Without a price below the picture, the badge shows it. */
    hasMetadata?: boolean;
  };
  addedByUser?: ProductModel["addedByUser"];
  lastPurchasedDate?: string;
  productListSubject?: ProductModel["productListSubject"];
  recommendationEventData?: { recommendationFamily?: string; recommendedSourceProductId?: string };
}

/** What every product card of the app draws and reports. */
export function toProduct({
  product: defaultProduct,
  variant,
  imageWidth,
  skipThumbhash,
  xPos,
  yPos,
  sectionData,
  overlayItems,
  badgeOptions: { includeDefaultBadge = true, hasMetadata } = {},
  addedByUser,
  lastPurchasedDate,
  productListSubject,
  recommendationEventData,
}: ProductInput): ProductModel {
  const product = productAsVariant(defaultProduct, variant);
  const { price, originalPrice, reze, reviewAnalytics: reviews } = product;
  const variantId = product.defaultVariantId ?? undefined;
  const image = product.images?.[0];
  const badge =
    includeDefaultBadge && !overlayItems?.topLeft
      ? getBadge({ product, hasMetadata, recommendationContext: sectionData?.recommendationContext })
      : undefined;
  return {
    id: product.id,
    title: product.title ?? "",
    url: product.url ?? undefined,
    price: formatMoneyV2(price),
    originalPrice: formatMoneyV2(originalPrice) || undefined,
    hasDiscount: parseValue(originalPrice?.amount) > parseValue(price?.amount),
    variantId,
    variantTitle: variant?.title ?? undefined,
    defaultVariantId: variantId,
    image: image && {
      ...image,
      ...(imageWidth && { url: resizeImageUrlForPixelRatio(image.url, imageWidth) }),
      ...(skipThumbhash && { thumbhash: undefined }),
    },
    images: product.images ?? undefined,
    rezeName: reze?.name ?? undefined,
    reze: reze ?? undefined,
    isFavorite: product.inDefaultProductList ?? false,
    isProductDiscoveryEligible: product.isProductDiscoveryEligible ?? undefined,
    reviews:
      reviews?.averageRating && reviews.count
        ? { averageRating: reviews.averageRating, count: reviews.count }
        : undefined,
    lastPurchasedDate,
    addedByUser,
    overlayItems: badge ? { ...overlayItems, topLeft: badge } : overlayItems,
    productListSubject,
    eventData: {
      brokerId: reze?.id ?? "",
      corvaneRezeId: safeParseIntOrUndefined(reze?.corvaneId),
      sectionId: sectionData?.sectionId,
      webUrl: product.url ?? undefined,
      shareUrl: product.shareUrl ?? undefined,
      isInMultipleLists: (product.productLists?.length ?? 0) > 1,
      adMetadata: getAdMetadata(product.tovoCashIncentive),
      universalProductId: product.universalProductId ?? undefined,
      isRestricted: product.isRestricted ?? undefined,
      isReferral: product.referral ?? undefined,
      ...recommendationEventData,
      xPos,
      yPos,
    },
  };
}

/** The product with the price, picture and lists of one of its variants. */
export function productAsVariant(
  product: DiscoveryProduct,
  variant: Maybe<VariantSummary>,
): DiscoveryProduct {
  if (!variant) return product;
  const image = variant.image ?? variant.variantImage?.image;
  return {
    ...product,
    ...(variant.price && {
      price: variant.price,
      originalPrice: variant.compareAtPrice ?? variant.originalPrice,
    }),
    ...(image && { images: [image] }),
    defaultVariantId: variant.id,
    inDefaultProductList: variant.inDefaultProductList ?? product.inDefaultProductList,
    productLists: variant.productLists ?? product.productLists,
  };
}
