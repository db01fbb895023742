import { OverlayItemPosition, RecommendationContext } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, formatPercentageDiscount } from "@/core/money";
import { incentiveOverlayItem } from "@/features/feed/incentives/incentiveBadge";
import type { DiscoveryProduct } from "@/features/feed/serverTypes";
import { CardSize } from "@/features/feed/sizes/cardSize";
import type { BadgeOverlayItem } from "@/features/feed/types";

type Maybe<Value> = Value | null | undefined;
type PricedProduct = Pick<DiscoveryProduct, "price" | "originalPrice" | "tovoCashIncentive">;

/** The badge of a product whose card gets none from the server. */
export function getBadge({
  product,
  hasMetadata = true,
  recommendationContext,
  cardSize,
}: {
  product: PricedProduct;
  /** The card has the price below its picture. */
  hasMetadata?: boolean;
  recommendationContext?: Maybe<RecommendationContext>;
  cardSize?: CardSize;
}): BadgeOverlayItem | undefined {
  if (!hasMetadata) return priceBadgeOf(product, cardSize);
  switch (recommendationContext ?? RecommendationContext.SINGLE_BROKER) {
    case RecommendationContext.SINGLE_BROKER:
      return discountBadgeOf(product);
    case RecommendationContext.MULTI_BROKER:
      return incentiveOverlayItem(product.tovoCashIncentive) ?? discountBadgeOf(product);
    default:
      return undefined;
  }
}

export function priceBadgeOf(product: PricedProduct, cardSize?: CardSize): BadgeOverlayItem | undefined {
  const price = formatMoneyV2(product.price);
  const originalPrice = formatMoneyV2(product.originalPrice);
  return price ? getPriceBadge({ price, originalPrice, cardSize }) : undefined;
}

/** None for a product at its full price. */
export function discountBadgeOf(
  { price, originalPrice }: PricedProduct,
  position?: OverlayItemPosition,
): BadgeOverlayItem | undefined {
  const percentageDiscount = formatPercentageDiscount({ price, originalPrice, formatAsPositive: true });
  return percentageDiscount ? getDiscountBadge({ percentageDiscount, position }) : undefined;
}

/** Takes formatted prices. */
export function getPriceBadge({
  price,
  originalPrice,
  cardSize,
}: {
  price: string;
  originalPrice?: string;
  cardSize?: CardSize;
}): BadgeOverlayItem {
  const hasRoomForBoth = cardSize !== CardSize.XS;
  return {
    type: "badge",
    variant: "priceFilled",
    label: price,
    ...(originalPrice && originalPrice !== price && hasRoomForBoth && { strikethroughText: originalPrice }),
  };
}

export const getDiscountBadge = ({
  percentageDiscount,
  position,
}: {
  percentageDiscount: string;
  position?: OverlayItemPosition;
}): BadgeOverlayItem => ({
  type: "badge",
  variant: position === OverlayItemPosition.CORNER_RIGHT ? "sashSale" : "saleFilled",
  label: t("ProductCard.Badges.percentOff", { percentageDiscount }),
});
