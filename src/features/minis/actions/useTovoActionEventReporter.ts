import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

export class MinisTovoActionEventReporterError extends Error {
  override name = "MinisTovoActionEventReporterError";

  constructor(action: string) {
    super(`Tovo Action "${action}" is missing required parameters`);
  }
}

interface Interaction {
  interactionType: string;
  interactionValue?: string;
  pageValue?: string;
}

interface Impression {
  subjectType: string;
  subjectId: string;
  pageValue?: string;
}

/** Tell what the user sees and does in a mini. */
export function useTovoActionEventReporter() {
  const { handle } = useMiniAppContext();
  const { pageViewUuid } = usePageViewUuid();
  const { reportEvent } = useQuillet();
  const { entityImpression } = useBuyerEvent();

  function reportSeen(action: string, { subjectType, subjectId, pageValue }: Impression) {
    if (!handle) throw new MinisTovoActionEventReporterError(action);
    const page = { pageType: PageType.MiniViewer, pageValue, pageViewUuid };
    const record = {
      ...page,
      entityId: handle,
      entityType: EntityType.MiniApp,
      subjectType,
      subjectId,
      sectionId: handle,
      xPos: 0,
      yPos: 0,
    };
    reportEvent({ type: "entity_recommendation_impressions", ...record });
    entityImpression(record, page);
  }
  return {
    reportInteraction({ interactionType, interactionValue, pageValue }: Interaction) {
      if (!handle || !interactionType) throw new MinisTovoActionEventReporterError("reportInteraction");
      reportEvent({
        type: "entity_interaction",
        entityId: handle,
        entityType: EntityType.MiniApp,
        pageType: PageType.MiniViewer,
        pageViewUuid,
        interactionType,
        interactionValue,
        pageValue,
      });
    },
    reportImpression: (impression: Impression) => reportSeen("reportImpression", impression),
    reportContentImpression: ({ publicId, pageValue }: { publicId: string; pageValue?: string }) =>
      reportSeen("reportContentImpression", { subjectType: "minis_content", subjectId: publicId, pageValue }),
  };
}
