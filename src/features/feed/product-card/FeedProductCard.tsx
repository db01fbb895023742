import { memo } from "react";
import { EntityType } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { FeedCardProps } from "@/features/feed/registry";
import { CardSize } from "@/features/feed/sizes/cardSize";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { useTheme } from "@/shared/components/theme/theme";
import { FEEDBACK_LONG_PRESS_ACTIONS } from "./defaults";
import { ProductCard } from "./ProductCard";

type Props = Pick<FeedCardProps<"ProductCard" | "ProductVariantCard">, "item">;

/** A product in a section of the server-driven feed. Only large cards have rows under the picture. */
export const FeedProductCard = memo(
  function FeedProductCard({ item }: Props) {
    const { productViewed, productPressed, entityLongPressed } = useFeedTracking();
    const { generateTrackingId } = useFeedSectionContext();
    const { product, cardSize } = item;
    const entity = { entityId: product.id, entityType: EntityType.Product };

    const { send } = useActions(() => ({
      view: () => productViewed(item),
      press: () => productPressed(item),
      longPress: () => entityLongPressed({ ...entity, brokerId: safeParseInt(product.eventData.brokerId) }),
    }));

    return (
      <ProductCard
        trackingId={generateTrackingId(entity)}
        product={product}
        longPressActionKeys={FEEDBACK_LONG_PRESS_ACTIONS}
        onImpression={send.view}
        onPress={send.press}
        onLongPress={send.longPress}
      >
        {(cardSize === CardSize.M || cardSize === CardSize.L) && <Rows item={item} />}
      </ProductCard>
    );
  },
  (shown, next) => shown.item === next.item,
);

function Rows({ item }: Props) {
  const { colors } = useTheme();
  const { product, reviewStarsFillColor: starColor } = item;
  const { rezeName, title, reviews, price, originalPrice, hasDiscount, variantTitle, lastPurchasedDate } =
    product;
  return (
    <>
      {item.showRezeName && <ProductCard.Reze label={rezeName} />}
      {item.showTitle && <ProductCard.Title label={title} />}
      {item.showReviews && reviews && (
        <ProductCard.Rating {...reviews} fillColor={starColor && colors[starColor]} />
      )}
      {item.showPrice && (
        <ProductCard.Price price={price} originalPrice={originalPrice} discounted={hasDiscount} />
      )}
      {item.showTitle && variantTitle && <ProductCard.VariantTitle label={variantTitle} />}
      {item.showLastPurchasedDate && lastPurchasedDate && (
        <ProductCard.LastPurchased label={lastPurchasedDate} />
      )}
    </>
  );
}
