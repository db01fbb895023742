import { t } from "@/core/i18n/translator";
import { filterDefined } from "@/core/lib/defined";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { incentiveBadgeProps } from "@/features/feed/incentives/incentiveBadge";
import type { Reze } from "@/features/feed/serverTypes";
import type { ProductDetails } from "@/features/feed/types";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { type ProductInput, toProduct } from "./toProduct";

type Maybe<Value> = Value | null | undefined;
type Seller = Pick<Reze, "name" | "visualTheme" | "productReviewAnalytics">;

const MAX_LOGOS = 3;
const LOGO_SIZE = 24;

interface ProductDetailsInput extends ProductInput {
  /** The one store that sells it. */
  reze?: Maybe<Seller>;
  /** The stores that sell it. */
  shops?: Maybe<readonly Seller[]>;
  /** Several stores can sell it. */
  isUpi?: boolean;
  priceRange?: Maybe<{ minAmount?: Maybe<MoneyV2>; maxAmount?: Maybe<MoneyV2> }>;
  rezeCount?: Maybe<number>;
}

/** What the large product card draws. */
export function toProductDetails({
  reze,
  shops,
  isUpi = false,
  priceRange,
  rezeCount,
  ...input
}: ProductDetailsInput): ProductDetails {
  const { images, tovoCashIncentive } = input.product;
  const seller = reze ?? (isUpi && (rezeCount ?? 0) <= 1 ? shops?.[0] : undefined);
  const reviews = seller?.productReviewAnalytics;
  return {
    ...toProduct(input),
    productImages: images ?? [],
    rezeLogos: rezeLogos(reze, shops),
    ...(isUpi && { priceRange: priceRangeText(priceRange), rezeCount: rezeCount ?? undefined }),
    ...(reviews?.averageRating && {
      productReviewsAnalytics: {
        averageRating: reviews.averageRating,
        totalProductRatings: reviews.totalProductRatings,
        totalProductReviews: reviews.totalProductReviews,
      },
    }),
    ...(seller && { incentiveBadgeProps: incentiveBadgeProps(tovoCashIncentive) }),
  };
}

function priceRangeText(range: ProductDetailsInput["priceRange"]) {
  const { minAmount, maxAmount } = range ?? {};
  if (!minAmount || !maxAmount || minAmount.amount === maxAmount.amount) return undefined;
  return t("ProductDetailsCard.PriceRange", {
    min: formatMoneyV2(minAmount),
    max: formatMoneyV2(maxAmount),
  });
}

function rezeLogos(reze: Maybe<Seller>, shops: Maybe<readonly Seller[]>): ImageRecord[] | undefined {
  if (shops) return filterDefined(shops.slice(0, MAX_LOGOS).map(smallLogo));
  const logo = reze?.visualTheme?.logoImage;
  return logo ? [logo] : undefined;
}

function smallLogo({ name, visualTheme }: Seller): ImageRecord | undefined {
  const logo = visualTheme?.logoImage;
  return logo ? { ...logo, url: resizeImageUrlForPixelRatio(logo.url, LOGO_SIZE), altText: name } : undefined;
}
