import { OrderDisplayStatus } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { formatOrderStatus } from "@/features/orders/status/orderStatus";

/** What became of orders that the list of the latest ones only calls ordered. */
const names: Partial<Record<OrderDisplayStatus, string>> = {
  [OrderDisplayStatus.buyer_action_required]: "ActionNeeded",
  [OrderDisplayStatus.expired]: "Expired",
  [OrderDisplayStatus.failure]: "Failed",
  [OrderDisplayStatus.unknown]: "Unknown",
};

export function formatHistoryStatus(status: OrderDisplayStatus) {
  const name = status in OrderDisplayStatus ? names[status] : "Unknown";
  return name ? t(`OrderHistory.Status.${name}`) : formatOrderStatus(status);
}
