import { EntityType, type PageType } from "@/analytics/vocabulary";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { safeParseInt } from "@/core/lib/integers";
import type { ProductModel } from "@/features/feed/types";
import { getAdTracking } from "./adTracking";
import type { Pipelines } from "./useFavoritesEventReporting";

type SavedProduct = Pick<ProductModel, "id" | "variantId" | "eventData">;

/** Seeing and pressing the products of a list. */
export const savedProductReports = ({ reportEvent, buyer }: Pipelines) => ({
  reportFavoriteProductView({ product, sectionId = "" }: { product: SavedProduct; sectionId?: string }) {
    const { isRestricted, corvaneRezeId, adMetadata } = product.eventData;
    const entity = { ...entityOf(product), sectionId, isRestricted, corvaneRezeId };
    reportEvent({ type: "entity_recommendation_impressions", ...entity });
    buyer.entityImpression({ ...entity, adResponseId: adMetadata?.adResponseId });
  },

  reportFavoriteProductPress({
    product,
    ...page
  }: {
    product: SavedProduct;
    pageType: PageType;
    pageValue?: string;
  }) {
    const { corvaneRezeId, adMetadata } = product.eventData;
    const entity = { ...entityOf(product), ...page, sectionId: "" };
    reportEvent({ type: "entity_recommendation_clicks", ...entity });
    buyer.entityClicked({ ...entity, adResponseId: adMetadata?.adResponseId, corvaneRezeId });
  },
});

function entityOf({ id, variantId, eventData }: SavedProduct) {
  const { brokerId, xPos = -1, yPos = -1, adMetadata } = eventData;
  const { recommendationFamily, recommendedSourceProductId } = eventData;
  return {
    entityType: EntityType.Product,
    entityId: id,
    variantId: variantId ? extractIdFromGID(variantId) : undefined,
    brokerId: safeParseInt(brokerId),
    xPos,
    yPos,
    recommendationFamily,
    recommendedSourceProductId,
    ...getAdTracking(adMetadata),
  };
}
