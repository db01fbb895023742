import { useContext } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { useActions } from "@/core/state/hooks";
import { useFeedSectionContext } from "@/features/feed/context/sectionContext";
import { useFeedSectionContext as useLegacySectionContext } from "@/features/feed/legacy/sectionContext";
import type { AdMetadata } from "@/features/feed/serverTypes";
import { useTovoCash } from "@/shop/rewards/useTovoCash";
import { TovoCashOffersSelectedFilterContext } from "./selectedOffersFilter";

/** A sponsored store that was pressed. */
interface AdPress extends Pick<AdMetadata, "adResponseId" | "adType"> {
  brokerId?: number;
  campaignId?: string | null;
  /** Default: the section around the store. */
  sectionId?: string;
}

interface AdView extends AdPress {
  campaignCountryCode?: string | null;
  /** Default: that of the section around the store. */
  sectionYPos?: number;
  xPos?: number;
  yPos?: number;
}

/** Reports sponsored stores. Sends nothing for a store without an `adResponseId`, which nobody sponsors. */
export function useTovoAdTracker() {
  const { reportEvent } = useQuillet();
  const tovoCash = useTovoCash();
  const selectedFilter = useContext(TovoCashOffersSelectedFilterContext);
  const legacy = useLegacySectionContext().trackingValues;
  const section = useFeedSectionContext().trackingValues;

  const { send } = useActions(() => ({
    tovoAdOnPress({ adResponseId, adType, brokerId, campaignId, sectionId }: AdPress) {
      if (!adResponseId) return;
      reportEvent({
        type: "tovo_ads_ad_click",
        adResponseId,
        brokerId,
        campaignId: campaignId ?? undefined,
        adType,
        sectionId: sectionId ?? (legacy.sectionId || section.sectionId),
      });
    },
    tovoAdOnView({
      adResponseId,
      campaignCountryCode,
      adType,
      brokerId,
      campaignId,
      sectionYPos,
      sectionId,
      xPos,
      yPos,
    }: AdView) {
      if (!adResponseId) return;
      reportEvent({
        type: "tovo_ads_ad_impression",
        adResponseId,
        buyerTovoCashCurrencyCode: tovoCash?.getAvailableTovoCash()?.currencyCode,
        campaignCountryCode: campaignCountryCode ?? undefined,
        adType,
        brokerId,
        campaignId: campaignId ?? undefined,
        sectionYPos: sectionYPos ?? (legacy.sectionPosition || section.sectionYPos),
        sectionId: sectionId ?? (legacy.sectionId || section.sectionId),
        offersPageFilterScope: selectedFilter.peek()?.displayName,
        xPos,
        yPos,
      });
    },
  }));
  return send;
}
