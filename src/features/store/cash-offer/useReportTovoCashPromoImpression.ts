import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import type { AppEventFields } from "@/analytics/events";
import { useQuillet } from "@/analytics/useQuillet";
import { LegacyCampaignType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";

type Impression = Pick<
  AppEventFields["entity_recommendation_impressions"],
  | "entityType"
  | "entityId"
  | "sectionId"
  | "campaignId"
  | "xPos"
  | "yPos"
  | "sectionYPos"
  | "brokerId"
  | "corvaneRezeId"
  | "sectionFormat"
> & { adResponseId?: string | null };

/** Gives what reports that the user has seen a store's cash back. */
export function useReportTovoCashPromoImpression() {
  const { reportEvent } = useQuillet();
  const { entityImpression } = useBuyerEvent();
  const { send } = useActions(() => ({
    report({ xPos = 0, yPos = 0, adResponseId, ...rest }: Impression) {
      const seen = { ...rest, xPos, yPos, campaignType: LegacyCampaignType.TovoCashCashbackPromotion };
      reportEvent({ type: "entity_recommendation_impressions", ...seen });
      entityImpression({ ...seen, adResponseId });
    },
  }));
  return send.report;
}
