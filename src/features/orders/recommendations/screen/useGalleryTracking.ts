import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { safeParseIntOrUndefined } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import type { ProductModel } from "@/features/feed/types";

/** Reports the products of a screen that shows one section. It opens none of them. */
export function useGalleryTracking({ sectionId, pageType }: { sectionId: string; pageType: PageType }) {
  const { reportEvent } = useQuillet();
  const { entityImpression, entityClicked } = useBuyerEvent();
  const recordOf = ({ id, eventData: { brokerId, xPos = 0, yPos = 0 } }: ProductModel) => ({
    sectionFormat: "gallery",
    sectionId,
    entityId: id,
    entityType: EntityType.Product,
    brokerId: safeParseIntOrUndefined(brokerId),
    xPos,
    yPos,
    sectionYPos: 0,
  });
  const { send } = useActions(() => ({
    onProductView(product: ProductModel) {
      const { corvaneRezeId, isRestricted } = product.eventData;
      const seen = { ...recordOf(product), corvaneRezeId, isRestricted };
      reportEvent({ type: "entity_recommendation_impressions", ...seen });
      entityImpression(seen);
    },
    onProductPress(product: ProductModel) {
      const { reviews, eventData } = product;
      const pressed = recordOf(product);
      reportEvent({
        type: "entity_recommendation_clicks",
        ...pressed,
        totalReviews: reviews?.count,
        averageRating: reviews?.averageRating,
      });
      entityClicked({
        ...pressed,
        corvaneRezeId: eventData.corvaneRezeId,
        adResponseId: eventData.adMetadata?.adResponseId,
        campaignId: eventData.adMetadata?.campaignHandle,
      });
    },
    onProductLongPress(product: ProductModel) {
      const { entityId, entityType, brokerId } = recordOf(product);
      reportEvent({
        type: "entity_recommendation_long_press",
        entityId,
        entityType,
        brokerId,
        blurred: false,
        sectionId,
        pageType,
      });
    },
  }));
  return send;
}
