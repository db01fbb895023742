import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType, UiComponentType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { BoostedEntity } from "@/features/store/cash-offer/boostedEntityImpression";
import { useReportTovoCashPromoImpression } from "@/features/store/cash-offer/useReportTovoCashPromoImpression";
import type { StoreAnnouncement } from "@/features/store/page/context";
import { useStoreSection } from "@/features/store/sections/sectionContext";
import { classifyAnnouncement } from "./announcementKind";

interface Options {
  rezeId: string;
  rezeCorvaneId?: string | null;
}

const entityIdOf = (title: string | null | undefined) => `reze:${title ?? ""}`;

/** What is reported of a store's announcements. */
export function useAnnouncementReports({ rezeId, rezeCorvaneId }: Options) {
  const { reportEvent } = useQuillet();
  const { entityImpression } = useBuyerEvent();
  const reportCashBack = useReportTovoCashPromoImpression();
  const { sectionYPosition: sectionYPos, trackingValues } = useStoreSection();
  const { sectionId, sectionFormat } = trackingValues;
  const brokerId = safeParseInt(rezeId);

  return useActions(() => ({
    seen(announcement: StoreAnnouncement, xPos: number) {
      const known = classifyAnnouncement(announcement);
      const entity = {
        brokerId,
        entityId: entityIdOf(announcement.title),
        entityType: EntityType.Announcement,
        xPos,
        yPos: 0,
        sectionYPos,
        sectionId,
        sectionFormat,
      };
      if (known.kind === "cashBack") {
        if (known.rate) reportCashBack({ ...entity, campaignId: known.rate });
      } else if (known.kind === "boost") {
        reportEvent({
          type: "boosted_entity_impression",
          entityType: BoostedEntity.Store,
          entityId: rezeId,
          maxRedeemableCash: Number.parseFloat(known.campaign.amount) || undefined,
          boostCampaignId: known.campaign.campaignHandle,
          pageType: PageType.Store,
        });
      } else if (known.kind === "offer") {
        const isCode = known.offer.__typename === "CorvaneDiscount";
        reportEvent({
          type: "marketing_activity_impression",
          brokerId,
          pageValue: rezeId,
          entityId: known.offer.id,
          uiComponentType: isCode ? UiComponentType.CorvaneDiscount : UiComponentType.OfferBanner,
        });
      } else {
        const seen = { ...entity, corvaneRezeId: safeParseIntOrUndefined(rezeCorvaneId) };
        reportEvent({ type: "entity_recommendation_impressions", ...seen });
        entityImpression(seen);
      }
    },
    pressed({ title }: StoreAnnouncement) {
      reportEvent({
        type: "entity_interaction",
        brokerId,
        entityId: entityIdOf(title),
        entityType: EntityType.Announcement,
        interactionType: InteractionType.AnnouncementTapped,
        interactionValue: entityIdOf(title),
      });
    },
  })).send;
}
