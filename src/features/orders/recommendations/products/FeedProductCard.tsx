import { memo } from "react";
import { EntityType } from "@/analytics/vocabulary";
import { t } from "@/core/i18n/translator";
import { useFeedSectionContext } from "@/features/feed/legacy/sectionContext";
import {
  DEFAULT_LONG_PRESS_ACTIONS,
  FEEDBACK_LONG_PRESS_ACTIONS,
} from "@/features/feed/product-card/defaults";
import { ProductCard } from "@/features/feed/product-card/ProductCard";
import type { ProductModel } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";

export interface FeedProductCardProps {
  product: ProductModel;
  /** In points. */
  width?: number;
  /** How many there are, for screen readers. */
  listLength?: number;
  onView?: (product: ProductModel) => void;
  onPress?: (product: ProductModel) => void;
  onLongPress?: (product: ProductModel) => void;
  /** Only the standard one has texts. */
  display?: "standard" | "compact" | "single";
  showRezeName?: boolean;
  /** A long press offers to hide the product. */
  allowContentFeedback?: boolean | null;
  showReviews?: boolean;
}

/** A product in the older shopping feed and on screens of products alone. */
export const FeedProductCard = memo(function FeedProductCard({
  product,
  width,
  listLength,
  onView,
  onPress,
  onLongPress,
  display = "standard",
  showRezeName = true,
  allowContentFeedback,
  showReviews = true,
}: FeedProductCardProps) {
  const { generateTrackingId } = useFeedSectionContext();
  const entity = { entityId: product.id, entityType: EntityType.Product };
  const position = (product.eventData.xPos ?? 0) + 1;
  const { reviews } = product;
  return (
    <Box
      width={width}
      accessibilityLabel={
        listLength
          ? t("Feed.FeedItem.BoxListItemA11yLabel", { entityType: EntityType.Product, position, listLength })
          : undefined
      }
    >
      <ProductCard
        product={product}
        trackingId={generateTrackingId(entity)}
        onImpression={onView}
        onPress={onPress}
        onLongPress={onLongPress}
        longPressActionKeys={allowContentFeedback ? FEEDBACK_LONG_PRESS_ACTIONS : DEFAULT_LONG_PRESS_ACTIONS}
      >
        {display === "standard" && (
          <>
            {showRezeName && <ProductCard.Reze label={product.rezeName} />}
            <ProductCard.Title label={product.title} />
            {showReviews && !!reviews?.averageRating && (
              <ProductCard.Rating averageRating={reviews.averageRating} count={reviews.count} />
            )}
            <ProductCard.Price
              price={product.price}
              originalPrice={product.originalPrice}
              discounted={product.hasDiscount}
            />
          </>
        )}
      </ProductCard>
    </Box>
  );
});
