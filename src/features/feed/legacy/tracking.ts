import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";
import { useFeed } from "@/features/feed/context/FeedContext";
import { useFeedSectionContext as useServerSectionContext } from "@/features/feed/context/sectionContext";
import { useFeedContext } from "./FeedContext";
import { useFeedSectionContext } from "./sectionContext";

/** What was seen or pressed in the section. */
export interface FeedEntity {
  entityId?: string;
  entityType?: EntityType;
  xPos?: number;
  yPos?: number;
  corvaneRezeId?: number;
}

interface LongPress {
  entityId: string;
  entityType: EntityType;
  blurred?: boolean;
}

/** Reports from inside a section of an older shopping feed or of the order page. */
export function useFeedTracking() {
  const { reportEvent } = useQuillet();
  const { entityImpression, entityClicked } = useBuyerEvent();
  const section = useSurroundingSection();

  const { send } = useActions(() => ({
    entityViewed(entity: FeedEntity) {
      const data = { ...section, ...entity };
      reportEvent({ type: "entity_recommendation_impressions", ...data });
      entityImpression(data);
    },
    /** Without an entity, the section itself was pressed. */
    entityPressed(entity?: FeedEntity) {
      const data = {
        ...section,
        entityId: section.containerId,
        entityType: section.containerType,
        ...entity,
      };
      reportEvent({ type: "entity_recommendation_clicks", ...data });
      entityClicked(data);
    },
    entityLongPressed({ entityId, entityType, blurred }: LongPress) {
      const { sectionId } = section;
      reportEvent({ type: "entity_recommendation_long_press", sectionId, entityId, entityType, blurred });
    },
  }));
  return send;
}

/** The event card of the server-driven feed reports here too: its section is of the other kind. */
function useSurroundingSection() {
  const older = useFeedSectionContext().trackingValues;
  const newer = useServerSectionContext().trackingValues;
  const page = useFeedContext();
  const feed = useFeed();
  const place = older.sectionId
    ? {
        sectionId: older.sectionId,
        sectionFormat: older.sectionFormat,
        sectionYPos: older.sectionPosition,
        feedId: page.feedId,
      }
    : {
        sectionId: newer.sectionId,
        sectionFormat: newer.sectionFormat,
        sectionYPos: newer.sectionYPos,
        feedId: feed.feedId.peek(),
      };
  return { ...place, containerId: place.sectionId, containerType: EntityType.FeedSection };
}
