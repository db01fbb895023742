import { EntityType } from "@/analytics/vocabulary";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import type { FeedCardProps } from "@/features/feed/registry";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import { ProductDetailsCard } from "./ProductDetailsCard";

export function FeedProductDetailsCard({ item }: Pick<FeedCardProps<"ProductDetailsCard">, "item">) {
  const { sectionYPos } = useFeedSectionContext().trackingValues;
  const { productViewed, productPressed, entityLongPressed } = useFeedTracking();
  const { send } = useActions(() => ({
    view: () => productViewed(item),
    press: () => productPressed(item),
    longPress: () =>
      entityLongPressed({
        entityId: item.product.id,
        entityType: EntityType.Product,
        brokerId: safeParseInt(item.product.eventData.brokerId),
      }),
  }));
  return (
    <ProductDetailsCard
      product={item.product}
      xPos={item.xPos}
      yPos={item.yPos}
      sectionYPos={sectionYPos}
      handleView={send.view}
      handlePress={send.press}
      handleLongPress={send.longPress}
    />
  );
}
