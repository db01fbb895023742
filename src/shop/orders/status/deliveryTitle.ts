import { t } from "@/core/i18n/translator";
import type { DeliveryInListFragment } from "@/features/orders/data/ordersList.generated";
import { formatDeliveryHeadline } from "./deliveryStatus";

type Named = Pick<DeliveryInListFragment, "customName" | "sellerName" | "tracker"> &
  Partial<Pick<DeliveryInListFragment, "name">>;

/** What the user knows a package by. */
export const deliveryTitle = ({ customName, sellerName, name, tracker }: Named) =>
  customName || sellerName || name || tracker?.carrierInfo?.name || "";

/** All that a package's row or card shows, in words. */
export function deliveryA11yLabel(delivery: Named & Parameters<typeof formatDeliveryHeadline>[0]): string {
  const carrierName = delivery.tracker?.carrierInfo?.name;
  return [
    deliveryTitle(delivery),
    formatDeliveryHeadline(delivery),
    carrierName && t("OrdersList.ItemsA11y.Tracker", { carrierName }),
  ]
    .filter(Boolean)
    .join(", ");
}
