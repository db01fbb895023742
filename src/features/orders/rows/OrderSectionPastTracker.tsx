import type { DeliveryInListFragment } from "@/features/orders/data/ordersList.generated";
import { Text } from "@/shared/components/text/Text";
import { formatDeliveryHeadline } from "@/shop/orders/status/deliveryStatus";
import { imagesFromDeliveryLineItems } from "./lineItemImages";
import { PastRow, type PastRowProps } from "./PastRow";

/** A package that has come or was archived. */
export function OrderSectionPastTracker({ item, ...row }: PastRowProps & { item: DeliveryInListFragment }) {
  const { customName, sellerName, name, tracker, deliveryLineItems } = item;
  // An empty name is one that the user gave.
  const title = customName ?? sellerName ?? name ?? tracker?.carrierInfo?.name;
  return (
    <PastRow
      {...row}
      images={imagesFromDeliveryLineItems(deliveryLineItems)}
      headline={formatDeliveryHeadline(item)}
    >
      {!!title && (
        <Text variant="caption" color="text-secondary">
          {title}
        </Text>
      )}
    </PastRow>
  );
}
