import { t } from "@/core/i18n/translator";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { isReviewableOrder } from "@/features/reviews/stars/reviewableOrder";
import { formatDay } from "@/shop/orders/status/datePatterns";
import { formatOrderEstimate, formatOrderStatus } from "@/shop/orders/status/orderStatus";

/** All that an order's row shows, in words. */
export function orderA11yLabel(order: OrderInListFragment): string {
  const { reze, name, createdAt, displayStatus, lineItems } = order;
  const date = createdAt ? formatDay(createdAt) : "";
  const [first, ...others] = lineItems?.nodes ?? [];
  return [
    t("OrdersList.ItemsA11y.Order.MainDetails", { rezeName: reze?.name ?? name, date }),
    formatOrderEstimate(order) ?? formatOrderStatus(displayStatus),
    first &&
      t("OrdersList.ItemsA11y.Order.Includes", {
        count: others.length,
        otherItemsCount: others.length,
        productTitle: first.productTitle,
      }),
    isReviewableOrder(order) && t("OrdersList.ItemsA11y.Order.Review"),
  ]
    .filter(Boolean)
    .join(", ");
}
