import type { BuyerEventSenders } from "@/analytics/buyerEvents/useBuyerEvent";
import type { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { safeParseIntOrUndefined } from "@/core/lib/integers";
import { getAdMetadata } from "@/features/feed/incentives/normalizeTovoCashIncentive";
import type { DiscoveryProduct, TovoCashIncentive } from "@/features/feed/serverTypes";
import { getAdTracking } from "@/features/lists/reports/adTracking";

/** A product that was offered beside the one that went into the cart. */
export interface RecommendationEvent {
  eventData: {
    xPos: number;
    yPos: number;
    item: {
      id: string;
      defaultVariantId?: string | null;
      isRestricted?: boolean | null;
      reze?: { id: string; corvaneId?: string | null } | null;
      tovoCashIncentive?: TovoCashIncentive | null;
      tovoCashOffer?: DiscoveryProduct["tovoCashOffer"];
    };
  };
  recommendationSource?: string | null;
  /** Default: that of the product's incentive. */
  campaign?: ReturnType<typeof getAdTracking>;
}

interface Senders {
  reportEvent: ReturnType<typeof useQuillet>["reportEvent"];
  buyer: BuyerEventSenders;
}

function fieldsOf({
  eventData: { item, xPos, yPos },
  recommendationSource,
  campaign = getAdTracking(getAdMetadata(item.tovoCashIncentive)),
}: RecommendationEvent) {
  return {
    xPos,
    yPos,
    brokerId: Number.parseInt(item.reze?.id ?? "", 10),
    entityId: item.id,
    sectionId: recommendationSource ?? undefined,
    variantId: item.defaultVariantId ? extractIdFromGID(item.defaultVariantId) : undefined,
    entityType: EntityType.Product,
    sectionFormat: "GRID",
    corvaneRezeId: safeParseIntOrUndefined(item.reze?.corvaneId),
    ...campaign,
  };
}

const adResponseIdOf = ({ eventData: { item } }: RecommendationEvent) =>
  getAdMetadata(item.tovoCashIncentive)?.adResponseId;

export function reportRecommendationViewed({ reportEvent, buyer }: Senders, event: RecommendationEvent) {
  const fields = { ...fieldsOf(event), isRestricted: event.eventData.item.isRestricted ?? undefined };
  reportEvent({ type: "entity_recommendation_impressions", ...fields });
  buyer.entityImpression({ ...fields, adResponseId: adResponseIdOf(event) });
}

export function reportRecommendationPressed(
  { reportEvent, buyer }: Senders,
  event: RecommendationEvent,
  /** Default: the current one. */
  page?: { pageType: PageType; pageViewUuid: string },
) {
  const fields = { ...fieldsOf(event), ...page };
  reportEvent({ type: "entity_recommendation_clicks", ...fields });
  buyer.entityClicked({ ...fields, adResponseId: adResponseIdOf(event) });
}
