import { FollowAction } from "@/analytics/buyerEvents/actions";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";

interface Place {
  /** In the list. */
  yPos?: number;
}

interface Seen extends Place {
  id: string;
  corvaneId?: string | null;
}

/** Reports what the user does with the stores of a list. */
export function useRezeEventHandler() {
  const { reportEvent, page } = useQuillet();
  const { entityImpression, entityClicked } = useBuyerEvent();
  const entityOf = (id: string) => ({
    entityId: id,
    entityType: EntityType.Broker,
    brokerId: safeParseInt(id),
  });
  return useActions(() => ({
    reportRezeFollowEvent: (action: FollowAction, id: string) =>
      reportEvent({
        type: "entity_interaction",
        ...entityOf(id),
        interactionType:
          action === FollowAction.FOLLOW ? InteractionType.FollowReze : InteractionType.UnfollowReze,
      }),
    reportRezeImpression({ id, corvaneId, yPos = -1 }: Seen) {
      const seen = {
        ...entityOf(id),
        corvaneRezeId: safeParseIntOrUndefined(corvaneId),
        sectionId: page.getPageType(),
        xPos: 0,
        yPos,
      };
      reportEvent({ type: "entity_recommendation_impressions", ...seen });
      entityImpression(seen);
    },
    reportRezeClicked({ id, yPos }: Place & { id: string }) {
      const clicked = { ...entityOf(id), sectionId: page.getPageType(), xPos: 0, yPos };
      reportEvent({ type: "entity_recommendation_clicks", ...clicked });
      entityClicked(clicked);
    },
  })).send;
}
