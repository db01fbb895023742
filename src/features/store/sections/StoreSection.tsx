import { type ReactNode, useMemo } from "react";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { useFeedContext } from "@/features/feed/legacy/FeedContext";
import { StoreSectionContext } from "./sectionContext";
import { getSectionTrackingValues, type TrackedSection } from "./sectionTrackingValues";

interface Props {
  section: TrackedSection;
  /** Its place in the store's list. */
  sectionYPosition?: number;
  children?: ReactNode;
}

/** Around one section of a store's page. Reports once that the user has seen it, and what is in it. */
export function StoreSection({ section, sectionYPosition = 0, children }: Props) {
  const { reportEvent, page } = useQuillet();
  const { itemReporter } = useFeedContext();
  const { entityImpression } = useBuyerEvent();

  const context = useMemo(
    () => ({
      generateTrackingId: (extra = {}) =>
        JSON.stringify({ sectionId: section.id, sectionYPos: sectionYPosition, ...extra }),
      section,
      sectionYPosition,
      trackingValues: getSectionTrackingValues(section),
    }),
    [section, sectionYPosition],
  );

  const reportSeen = () => {
    const { sectionId, sectionFormat, sectionEntityId, sectionEntityType } = context.trackingValues;
    const seen = {
      yPos: 0,
      xPos: 0,
      sectionId,
      sectionFormat,
      sectionYPos: sectionYPosition,
      entityId: sectionEntityId,
      entityType: sectionEntityType,
    };
    reportEvent({ type: "entity_recommendation_impressions", ...seen });
    entityImpression(seen);
    itemReporter?.reportQueuedEntitiesForSection({ sectionId, pageViewUuid: page.getPageViewUuid() });
  };

  return (
    <StoreSectionContext value={context}>
      <TrackingPixel id={context.generateTrackingId()} onImpression={reportSeen}>
        {children}
      </TrackingPixel>
    </StoreSectionContext>
  );
}
