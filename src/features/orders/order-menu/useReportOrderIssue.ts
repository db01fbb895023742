import { OrderDeliveryStatus, OrderDisplayStatus } from "@app/schema";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, InteractionType } from "@/analytics/vocabulary";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import type { OrderInMenuFragment } from "./orderMenu.generated";

/** After this the goods should have come. */
const LONG_AGO = 30 * 24 * 60 * 60 * 1000;

/** Opens the form for an order that went wrong, filled in with what is known of it. */
export function useReportOrderIssue(order: OrderInMenuFragment | null | undefined) {
  const { reportEvent, page } = useQuillet();
  const openInAppLink = useOpenInAppLink();
  return {
    showReportIssue: !!order?.isCorvaneOrder && shouldHaveCome(order),
    reportIssue() {
      if (!order) return;
      reportEvent({
        type: "entity_interaction",
        entityType: EntityType.Order,
        entityId: order.id,
        pageViewUuid: page.getPageViewUuid(),
        pageType: page.getPageType(),
        brokerId: order.reze ? extractIdFromGID(order.reze.id) : undefined,
        interactionType: InteractionType.OrdersFirstOrderDetailsReportIssue,
      });
      void openInAppLink(issueFormOf(order));
    },
  };
}

function shouldHaveCome({ deliveryStatus, displayStatus, createdAt }: OrderInMenuFragment) {
  const wasTakenHome =
    displayStatus === OrderDisplayStatus.purchased_in_store &&
    deliveryStatus === OrderDeliveryStatus.fulfilled;
  const isOld = !!createdAt && Date.now() - Date.parse(createdAt) > LONG_AGO;
  return deliveryStatus === OrderDeliveryStatus.delivered || wasTakenHome || isOld;
}

export function issueFormOf({ corvaneOrderId, billingAddress, checkoutEmail, reze }: OrderInMenuFragment) {
  const query = Object.entries({
    buyer: "routing",
    utm_source: "tovo_app",
    order_id: corvaneOrderId,
    customer_name: formatNames(billingAddress?.firstName, billingAddress?.lastName),
    customer_email: checkoutEmail,
    reze_domain: reze?.mycorvaneDomain,
  }).flatMap(([name, value]) => (value ? `${name}=${encodeURIComponent(value)}` : []));
  return `${EXTERNAL_LINKS.REPORT_ORDER_ISSUE}?${query.join("&")}`;
}

const formatNames = (...names: (string | null | undefined)[]) =>
  names
    .map((name) => name?.trim())
    .filter(Boolean)
    .join(" ");
