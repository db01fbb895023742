import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { safeParseIntOrUndefined } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { useFeedNavigation } from "@/features/feed/navigation/useFeedNavigation";
import type { FeedCardProps } from "@/features/feed/registry";
import { useFeedTracking } from "@/features/feed/tracking/useFeedTracking";
import type { ProductModel } from "@/features/feed/types";
import { TrackedProductFocusedMerchantCard } from "./TrackedProductFocusedMerchantCard";

type Props = Pick<FeedCardProps<"ProductFocusedMerchantCard">, "item" | "width">;

/** A store shown by its products, in a section of the server-driven feed. */
export function FeedProductFocusedMerchantCard({ item, width }: Props) {
  const { reze } = item;
  const { generateTrackingId } = useFeedSectionContext();
  const { entityViewed, entityPressed } = useFeedTracking();
  const { reportEvent } = useQuillet();
  const { goToReze, goToProduct } = useFeedNavigation();
  const entity = { entityId: reze?.id, entityType: EntityType.Reze, item };
  const store = { corvaneRezeId: reze?.corvaneId, brokerId: reze?.id };
  /** Its place is the one in the card. */
  const productAt = (product: ProductModel, xPos: number) => ({
    entityId: product.id,
    entityType: EntityType.Product,
    item: { ...item, xPos },
  });

  const { send } = useActions(() => ({
    pressReze() {
      entityPressed({ ...entity, ...store });
      if (reze) goToReze(reze.id);
    },
    reportSwipe(index: number) {
      reportEvent({
        type: "entity_interaction",
        entityId: reze?.id,
        entityType: EntityType.Reze,
        brokerId: safeParseIntOrUndefined(reze?.id),
        interactionValue: String(index),
      });
    },
    viewProduct({ product, xPos }: { product: ProductModel; xPos: number }) {
      entityViewed(productAt(product, xPos));
    },
    pressProduct({ item: product, xPos }: { item: ProductModel; xPos: number }) {
      entityPressed({ ...productAt(product, xPos), ...store });
      goToProduct({ item: product });
    },
  }));
  if (!reze) return null;
  return (
    <TrackedProductFocusedMerchantCard
      // A reused card begins with the first product of its next store.
      key={reze.id}
      reze={reze}
      productCards={item.productCards}
      badge={item.badge}
      width={width}
      xPos={item.xPos}
      yPos={item.yPos}
      trackingId={generateTrackingId({ ...entity, displayOptions: item.displayHints?.options })}
      eventData={entity}
      onView={entityViewed}
      onRezePress={send.pressReze}
      onProductPress={send.pressProduct}
      onProductImpression={send.viewProduct}
      onSwipe={send.reportSwipe}
    />
  );
}
