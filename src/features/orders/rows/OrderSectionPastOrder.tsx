import { formatMoneyV2 } from "@/core/money";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import { Text } from "@/shared/components/text/Text";
import { formatOrderStatus, getRefundDisplayPrice } from "@/shop/orders/status/orderStatus";
import { imagesFromLineItems } from "./lineItemImages";
import { PastRow, type PastRowProps } from "./PastRow";

/** An order that has come, was given back or archived. After a refund, with what it cost before. */
export function OrderSectionPastOrder({ item, ...row }: PastRowProps & { item: OrderInListFragment }) {
  const { displayStatus, effectiveTotalPrice, reze, name, lineItems } = item;
  const priceBefore = getRefundDisplayPrice(item);
  return (
    <PastRow
      {...row}
      images={imagesFromLineItems(lineItems?.nodes)}
      headline={formatOrderStatus(displayStatus)}
    >
      <Text variant="caption" color="text-secondary">
        {reze?.name ?? name}
        {priceBefore && ` · ${formatMoneyV2(effectiveTotalPrice)} `}
        {priceBefore && (
          <Text variant="caption" color="text-tertiary" textDecorationLine="line-through">
            {formatMoneyV2(priceBefore)}
          </Text>
        )}
      </Text>
    </PastRow>
  );
}
