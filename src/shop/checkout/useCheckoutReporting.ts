import { CheckoutStatus } from "@app/schema";
import { type CheckoutInput, shouldSendBuyerCheckoutEvent } from "@/analytics/buyerEvents/purchases";
import { useBuyerEvent } from "@/analytics/buyerEvents/useBuyerEvent";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import { safeParseInt, safeParseIntOrUndefined } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import type { CheckoutMethodFragment, CreatedCheckoutFragment } from "./checkout.generated";

interface CheckoutReport {
  eventType: CheckoutStatus | "in_progress";
  checkoutType?: string;
  eventValue?: string;
  shippingAddressCountry?: string | null;
  shippingAddressProvince?: string | null;
  shippingAddressCity?: string | null;
  checkoutId?: string | null;
  orderId?: string | null;
  corvaneOrderId?: string | null;
  brokerId?: string | null;
  /** The store's, with the commerce platform. */
  corvaneId?: string | null;
  referralType?: string;
  referralValue?: string;
  products?: CheckoutInput["products"];
}

interface Creation extends Pick<CheckoutReport, "checkoutType" | "brokerId" | "corvaneId" | "products"> {
  checkout: CreatedCheckoutFragment;
  method: CheckoutMethodFragment | undefined;
}

/** 0 for what is no number. */
const numberOf = (value: string | null | undefined) => Number(value) || 0;

/** Reports each step of a checkout, and to the buyer's events its start and its end. */
export function useCheckoutReporting() {
  const { reportEvent, page } = useQuillet();
  const buyer = useBuyerEvent();
  const { pageViewUuid } = usePageViewUuid();
  const { send } = useActions(() => ({
    /** Of a checkout without a cart. Those on a store's own page are the store's to count. */
    reportCheckoutCreated({ checkout: { id: checkoutId }, method, ...report }: Creation) {
      if (!method?.flow) return;
      reportEvent({
        type: "in_app_checkout_flow_type",
        checkoutId: safeParseInt(checkoutId),
        flowType: method.flow,
      });
      send.reportCheckoutEvent({ ...report, checkoutId, eventType: CheckoutStatus.created });
    },

    reportCheckoutEvent({
      eventType,
      checkoutType,
      checkoutId,
      brokerId,
      corvaneId,
      products,
      ...report
    }: CheckoutReport) {
      reportEvent({
        type: "checkout_track",
        pageViewUuid,
        rezeId: numberOf(corvaneId),
        orderId: numberOf(report.orderId),
        customerId: numberOf(checkoutId),
        referralType: report.referralType ?? page.getPageType() ?? "",
        referralValue: report.referralValue ?? page.getPageValue() ?? "",
        brokerId: numberOf(brokerId),
        eventType,
        eventValue: report.eventValue,
        checkoutType,
        shippingAddressCountry: report.shippingAddressCountry ?? undefined,
        shippingAddressProvince: report.shippingAddressProvince ?? undefined,
        shippingAddressCity: report.shippingAddressCity ?? undefined,
        productIds: products?.map(({ productId }) => String(productId)),
      });
      if (eventType === "in_progress" || !shouldSendBuyerCheckoutEvent(eventType)) return;
      buyer.checkoutUpdated({
        checkoutStatus: eventType,
        checkoutType,
        checkoutId: checkoutId ?? undefined,
        brokerId: safeParseIntOrUndefined(brokerId),
        corvaneRezeId: safeParseIntOrUndefined(corvaneId),
        corvaneOrderId: safeParseIntOrUndefined(report.corvaneOrderId),
        products: products ?? [],
      });
    },
  }));
  return send;
}
