import { OrderDeliveryType, OrderDisplayStatus } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { DeliveryPredictionsDetails } from "@/features/orders/promise/DeliveryPredictionsDetails";
import { formatAddress } from "@/features/pay/addresses/formatAddress";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { isAwaited } from "@/shop/orders/status/orderStatus";
import type { ConfirmedLineItemFragment } from "./confirmation.generated";
import { OrderConfirmationDetailRow } from "./OrderConfirmationDetailRow";
import { OrderConfirmationProductImageStack } from "./OrderConfirmationProductImageStack";
import { PriceDetails } from "./PriceDetails";
import { OrderConfirmationPickupInstructions } from "./pickupInstructions";
import type { ConfirmedOrder } from "./useOrderDetailsQuery";

interface Props {
  order: ConfirmedOrder | null | undefined;
  onLineItemPress?: (lineItem: ConfirmedLineItemFragment) => void;
  /** Opens the order's receipt. */
  onShowDetails?: () => void;
  /** The order is still being filled in. */
  isLoading?: boolean;
}

/** What comes, where to, and what it cost. */
export function OrderConfirmationOrderDetails({
  order,
  onLineItemPress,
  onShowDetails,
  isLoading = false,
}: Props) {
  const isComing = isAwaited(order?.displayStatus);
  const isReady = order?.displayStatus === OrderDisplayStatus.ready_for_pickup;
  return (
    <VStack>
      {order?.deliveryType === OrderDeliveryType.pick_up && (isComing || isReady) && (
        <OrderConfirmationPickupInstructions
          title={t("Checkout.OrderConfirmation.OrderDetails.PickUpInstructions.Title")}
          isReady={isReady}
          pickupLocation={order.shippingAddress && formatAddress(order.shippingAddress).addressLine1}
        />
      )}
      {order ? (
        <ShippingRow order={order} onLineItemPress={onLineItemPress} onShowDetails={onShowDetails} />
      ) : (
        <OrderConfirmationDetailRow
          subtitle={<PlaceholderBox isText height={50} borderRadius="radius-12" />}
          showBottomDivider
        />
      )}
      {isComing && <DeliveryPredictionsDetails order={order} />}
      <PriceDetails payment={order} isLoading={isLoading} />
      {onShowDetails && (
        <Button
          variant="tertiary"
          size="m"
          text={t("Checkout.OrderConfirmation.OrderDetails.OrderReceiptCTA")}
          accessibilityLabel={t("Checkout.OrderConfirmation.OrderDetails.OrderReceiptCTA")}
          onPress={onShowDetails}
          containerStyle={{ marginTop: 16 }}
        />
      )}
    </VStack>
  );
}

function ShippingRow({
  order: { deliveryType, shippingAddress, shippingMethod, lineItems },
  onLineItemPress,
  onShowDetails,
}: Pick<Props, "onLineItemPress" | "onShowDetails"> & { order: ConfirmedOrder }) {
  const { addressLine1, addressLine2 } = shippingAddress ? formatAddress(shippingAddress) : {};
  const isPickup = deliveryType === OrderDeliveryType.pick_up;
  return (
    <OrderConfirmationDetailRow
      title={t(
        `Checkout.OrderConfirmation.OrderDetails.${isPickup ? "PickUpTitle" : shippingAddress ? "ShippingTitle" : "DeliveryTitle"}`,
      )}
      subtitle={
        <VStack gap="space-4">
          {addressLine1 && <Text variant="bodyTitleSmall">{addressLine1}</Text>}
          {addressLine2 && (
            <Text variant="bodySmall" color="text-secondary">
              {addressLine2}
            </Text>
          )}
          {!isPickup && shippingMethod && (
            <Text variant={shippingAddress ? "bodySmall" : "bodyTitleSmall"} color="text-secondary">
              {shippingMethod}
            </Text>
          )}
        </VStack>
      }
      rightElement={
        <OrderConfirmationProductImageStack
          lineItems={lineItems?.nodes ?? []}
          onLineItemPress={onLineItemPress}
          onShowDetails={onShowDetails}
        />
      }
      showBottomDivider
    />
  );
}
