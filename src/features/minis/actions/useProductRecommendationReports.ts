import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { safeParseInt } from "@/core/lib/integers";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { parseAndValidateGID } from "./globalIds";
import { useBrokerId } from "./useBrokerId";

interface Recommendation {
  productId: string;
  sectionId?: string;
}

/** Tell that the user has seen a product in a mini, or has pressed it. */
export function useProductRecommendationReports() {
  const { handle } = useMiniAppContext();
  const { brokerIdByProductId } = useBrokerId();
  const { pageViewUuid } = usePageViewUuid();
  const { reportEvent } = useQuillet();
  const { entityClicked, entityImpression } = useBuyerEvent();
  const page = { pageType: PageType.MiniViewer, pageValue: handle, pageViewUuid };

  async function recordOf({ productId, sectionId = "default" }: Recommendation) {
    const { modelId } = parseAndValidateGID(productId, "productId");
    return {
      ...page,
      entityType: EntityType.Product,
      entityId: modelId,
      sectionId,
      brokerId: safeParseInt(await brokerIdByProductId(modelId)),
      // Only the mini knows where it stands.
      xPos: -1,
      yPos: -1,
    };
  }
  return {
    async productRecommendationImpression(product: Recommendation) {
      const record = await recordOf(product);
      reportEvent({ type: "entity_recommendation_impressions", ...record });
      entityImpression(record, page);
    },
    async productRecommendationClick(product: Recommendation) {
      const record = await recordOf(product);
      reportEvent({ type: "entity_recommendation_clicks", ...record });
      entityClicked(record);
    },
  };
}
