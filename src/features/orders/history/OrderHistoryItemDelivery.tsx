import { OrderTrackingCondensedView } from "@/features/orders/cards/OrderTrackingCondensedView";
import type { DeliveryInListFragment } from "@/features/orders/data/ordersList.generated";
import { imagesFromDeliveryLineItems } from "@/features/orders/rows/lineItemImages";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { formatDeliveryHeadline } from "@/shop/orders/status/deliveryStatus";
import { deliveryTitle } from "@/shop/orders/status/deliveryTitle";

interface Props {
  delivery: DeliveryInListFragment;
  onPress: () => void;
}

export const OrderHistoryItemDelivery = ({ delivery, onPress }: Props) => (
  <Touchable isListItem accessibilityRole="button" testID="OrderHistoryItemDelivery" onPress={onPress}>
    <OrderTrackingCondensedView
      title={deliveryTitle(delivery)}
      caption={formatDeliveryHeadline(delivery)}
      images={imagesFromDeliveryLineItems(delivery.deliveryLineItems)}
    />
  </Touchable>
);
