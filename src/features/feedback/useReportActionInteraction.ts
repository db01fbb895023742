import type { UserRecommendationContentType } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import type { InteractionType } from "@/analytics/vocabulary";
import { useActions } from "@/core/state/hooks";

interface Interaction {
  interaction: InteractionType;
  itemId: string;
  itemType: UserRecommendationContentType;
}

/** Reports that the user is about to give feedback on something. */
export function useReportActionInteraction() {
  const { reportEvent } = useQuillet();
  const { send } = useActions(() => ({
    reportActionInteraction({ interaction, itemId, itemType }: Interaction) {
      reportEvent({
        type: "interaction",
        interactionType: interaction,
        uiComponentId: itemId,
        uiComponentDescription: itemType,
      });
    },
  }));
  return send;
}
