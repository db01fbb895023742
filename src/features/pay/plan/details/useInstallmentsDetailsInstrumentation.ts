import { useCallback } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, type InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { safeParseInt } from "@/core/lib/integers";

/** Reports what the user does with a plan. */
export function useInstallmentsDetailsInstrumentation(
  brokerId: string | undefined,
  entityId: string | undefined,
  pageViewUuid: string,
) {
  const { reportEvent } = useQuillet();
  return useCallback(
    (interactionType: InteractionType) =>
      reportEvent({
        type: "entity_interaction",
        interactionType,
        pageType: PageType.InstallmentDetails,
        entityId,
        entityType: EntityType.Installments,
        brokerId: safeParseInt(brokerId),
        pageViewUuid,
      }),
    [reportEvent, brokerId, entityId, pageViewUuid],
  );
}
