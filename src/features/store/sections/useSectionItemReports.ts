import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { safeParseIntOrUndefined } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { useStoreSection } from "./sectionContext";

interface Item {
  entityId: string;
  /** Its place in the section. */
  xPos: number;
}

/** What is reported of the single things in the section of a store around the caller. */
export function useSectionItemReports(rezeId: string) {
  const { reportEvent } = useQuillet();
  const { entityImpression, entityClicked } = useBuyerEvent();
  const { sectionYPosition: sectionYPos, trackingValues } = useStoreSection();
  const { sectionId, sectionFormat, sectionItemEntityType: entityType } = trackingValues;
  const place = { entityType, yPos: 0, sectionYPos, sectionId, sectionFormat };
  return useActions(() => ({
    seen(item: Item) {
      reportEvent({ type: "entity_recommendation_impressions", ...place, ...item });
      entityImpression({ ...place, ...item });
    },
    pressed(item: Item) {
      const pressed = { ...place, ...item, brokerId: safeParseIntOrUndefined(rezeId) };
      reportEvent({ type: "entity_recommendation_clicks", ...pressed });
      entityClicked(pressed);
    },
  })).send;
}
