import { OrderDisplayStatus } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { formatOrderStatus } from "@/shop/orders/status/orderStatus";

/** Of an old order, "ordered" would hide that nobody knows what became of it. */
export const formatHistoryStatus = (status: OrderDisplayStatus) =>
  status in OrderDisplayStatus && status !== OrderDisplayStatus.unknown
    ? formatOrderStatus(status)
    : t("OrderHistory.Status.Unknown");
