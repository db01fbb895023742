import type { BrandedPromiseStatusEnum } from "@app/schema";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import type { PageType } from "@/core/currentPage/pageType";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { useActions } from "@/core/state/hooks";

interface ReportedPromise {
  id: string;
  handle: string | null;
  status: BrandedPromiseStatusEnum | null;
}

/** Reports what becomes of a delivery promise, on the current page or on the page view that is given. */
export function useBrandedPromiseReporter({ pageViewUuid }: { pageViewUuid?: string } = {}) {
  const { reportEvent, page } = useQuillet();
  const buyer = useBuyerEvent();
  const viewUuid = () => pageViewUuid ?? page.getPageViewUuid();
  const interaction =
    (interactionType: InteractionType) =>
    ({ id, status }: ReportedPromise, brokerId: string | undefined) =>
      reportEvent({
        type: "entity_interaction",
        brokerId: extractIdFromGID(brokerId ?? ""),
        entityId: id,
        entityType: EntityType.BrandedPromise,
        interactionType,
        interactionValue: status ?? undefined,
        pageType: page.getPageType(),
        pageViewUuid: viewUuid(),
      });

  return useActions(() => ({
    reportOrderImpression: ({ id, handle, status }: ReportedPromise, orderId: string) =>
      reportEvent({
        type: "branded_promise_impression",
        pageType: page.getPageType(),
        pageValue: page.getPageValue(),
        pageViewUuid: viewUuid(),
        referralType: page.getReferralPageType(),
        referralValue: page.getReferralPageValue(),
        promiseId: id,
        promiseHandle: handle ?? "",
        orderId,
        orderPromiseStatus: status ?? undefined,
      }),
    reportLearnMorePress: interaction(InteractionType.BrandedPromiseLearnMore),
    reportClaimPress: interaction(InteractionType.BrandedPromiseClaim),
    reportClaimSuccess: interaction(InteractionType.BrandedPromiseClaimSuccess),
    /** A page outside the app, which has no page view of its own. */
    reportExternalVisit(pageType: PageType, pageValue: string) {
      const uuid = viewUuid();
      const previous = {
        previousPageType: page.getPageType(),
        previousPageValue: page.getPageValue(),
        previousPageViewUuid: uuid,
      };
      reportEvent({
        type: "page_load",
        pageType,
        pageValue,
        pageViewUuid: uuid,
        previousSectionName: "branded_promise",
        ...previous,
      });
      buyer.pageViewed(previous, { pageType, pageValue, pageViewUuid: uuid });
    },
  })).send;
}
