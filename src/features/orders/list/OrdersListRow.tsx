import { t } from "@/core/i18n/translator";
import { OrderConfirmationProductImageStack } from "@/features/checkout/confirmation/OrderConfirmationProductImageStack";
import type {
  DeliveryInListFragment,
  OrderInListFragment,
} from "@/features/orders/data/ordersList.generated";
import type { ListedNode } from "@/features/orders/data/useDeliveriesOrdersListFilteredQuery";
import { formatDeliveryHeadline } from "@/features/orders/status/deliveryStatus";
import { formatOrderStatus } from "@/features/orders/status/orderStatus";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { MerchantAvatar } from "@/shared/components/avatar/MerchantAvatar";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";

/** An order or a package in the list of all. */
export const OrdersListRow = ({ node }: { node: ListedNode }) =>
  node.__typename === "Order" ? <OrderRow order={node} /> : <DeliveryRow delivery={node} />;

function OrderRow({ order }: { order: OrderInListFragment }) {
  const { id, reze, displayStatus, totalItemCount, lineItems } = order;
  const navigation = useTovoNavigation();
  const status = formatOrderStatus(displayStatus);
  const count = totalItemCount ? t("OrdersList.ItemCount", { count: totalItemCount }) : undefined;
  return (
    <Row
      avatar={<MerchantAvatar image={reze?.visualTheme?.logoImage} rezeName={reze?.name} />}
      title={reze?.name ?? order.name ?? ""}
      details={[status, count]}
      onPress={() => navigation.navigate("OrderManagement", { orderId: id })}
    >
      {lineItems && <OrderConfirmationProductImageStack lineItems={lineItems.nodes} />}
    </Row>
  );
}

function DeliveryRow({ delivery }: { delivery: DeliveryInListFragment }) {
  const { id, name } = delivery;
  const navigation = useTovoNavigation();
  return (
    <Row
      avatar={
        <Box padding="space-12" borderRadius="radius-12" backgroundColor="bg-fill-secondary">
          <Icon name="order" />
        </Box>
      }
      title={name || t("OrdersList.Package")}
      details={[formatDeliveryHeadline(delivery)]}
      onPress={() => navigation.navigate("Delivery", { deliveryId: id })}
    />
  );
}

interface RowProps {
  avatar: React.ReactNode;
  title: string;
  details: readonly (string | null | undefined)[];
  onPress: () => void;
  children?: React.ReactNode;
}

function Row({ avatar, title, details, onPress, children }: RowProps) {
  const text = details.filter(Boolean).join(" · ");
  return (
    <Touchable accessibilityRole="button" accessibilityLabel={[title, text].join(", ")} onPress={onPress}>
      <HStack alignItems="center" gap="space-12" paddingVertical="space-12" paddingHorizontal="screen-margin">
        {avatar}
        <Box flex={1}>
          <Text variant="bodyLargeBold" numberOfLines={1}>
            {title}
          </Text>
          <Text variant="bodySmall" color="text-secondary">
            {text}
          </Text>
        </Box>
        <Box pointerEvents="none">{children}</Box>
      </HStack>
    </Touchable>
  );
}
