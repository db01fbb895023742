import { useCallback } from "react";
import { useLatestPageViewUuid } from "@/analytics/useLatestPageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import { UiComponentType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { safeParseInt } from "@/core/lib/integers";
import { DiscountOfferBanner, type ShownDiscountOffer } from "@/features/store/offers/DiscountOfferBanner";
import { Box } from "@/shared/components/box/Box";

interface Props {
  offer?: ShownDiscountOffer;
  rezeId: string;
  /** One line without a card, right under what stands above it. */
  chromeless?: boolean;
}

/** What an order from the store earns. */
export function OfferBanner({ offer, rezeId, chromeless = false }: Props) {
  const { reportEvent } = useQuillet();
  const pageViewUuid = useLatestPageViewUuid();
  const entityId = offer?.id;
  const reportSeen = useCallback(() => {
    if (!entityId) return;
    reportEvent({
      type: "marketing_activity_impression",
      pageViewUuid,
      brokerId: safeParseInt(rezeId),
      pageType: PageType.Store,
      pageValue: rezeId,
      entityId,
      uiComponentType: UiComponentType.OfferBanner,
    });
  }, [entityId, pageViewUuid, rezeId, reportEvent]);
  if (!offer) return null;
  return (
    <Box paddingTop={chromeless ? "space-0" : "space-16"} paddingBottom="space-16">
      <DiscountOfferBanner offer={offer} chromeless={chromeless} onMount={reportSeen} />
    </Box>
  );
}
