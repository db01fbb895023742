import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { useCurrentPageData } from "@/core/currentPage/context";
import type { PageType } from "@/core/currentPage/pageType";
import { safeParseIntOrUndefined } from "@/core/lib/integers";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import type { UpcomingPayment } from "./upcomingPayment";

/** Leads from a payment to its plan. */
export function useOpenUpcomingPayment(pageType?: PageType) {
  const navigation = useTovoNavigation();
  const { reportEvent } = useQuillet();
  const { getPageViewUuid } = useCurrentPageData();
  return ({ id, orderId, rezeId }: UpcomingPayment) => {
    reportEvent({
      type: "entity_interaction",
      entityType: EntityType.Installments,
      entityId: orderId ?? "",
      pageType,
      interactionType: InteractionType.ClickInstallmentsOrder,
      brokerId: safeParseIntOrUndefined(rezeId),
      pageViewUuid: getPageViewUuid(),
    });
    navigation.navigate("InstallmentDetails", {
      orderId,
      payOrderId: id,
      showFooter: true,
      brokerId: rezeId,
    });
  };
}
