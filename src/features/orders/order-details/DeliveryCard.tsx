import type { ReactNode } from "react";
import { t } from "@/core/i18n/translator";
import { formatDeliveryHeadline } from "@/features/orders/status/deliveryStatus";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { Icon } from "@/shared/components/icons/Icon";
import { Divider } from "@/shared/components/layout/Divider";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { cardLook } from "./cardLook";
import type { OrderContentsFragment, OrderPackageFragment } from "./orderContents.generated";
import { PromisedLineItems } from "./PromisedLineItems";

interface Props {
  delivery: OrderPackageFragment;
  order: NonNullable<OrderContentsFragment["order"]>;
  /** Tells the packages of one order apart. */
  badge?: ReactNode;
}

/** One package of an order: how far it is, and what is in it. */
// TODO(orders): the package's map.
export function DeliveryCard({ delivery, order, badge }: Props) {
  const navigation = useTovoNavigation();
  const headline = formatDeliveryHeadline(delivery);
  const lineItems = delivery.deliveryLineItems?.flatMap(({ lineItem }) => lineItem ?? []) ?? [];
  return (
    <ElevatedBox {...cardLook}>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={headline}
        accessibilityHint={t("OrderManagement.DeliveryCard.A11yHint")}
        onPress={() => navigation.navigate("Delivery", { deliveryId: delivery.id, hideOrderCard: true })}
      >
        <HStack alignItems="center" gap="space-8" padding="space-16">
          <Text variant="bodyTitleLarge" flex={1}>
            {headline}
          </Text>
          {badge}
          <Icon name="bold-right-chevron" color="text" size="m" />
        </HStack>
      </Touchable>
      <Divider variant="list_divider" />
      <VStack padding="space-16">
        {lineItems.length > 0 ? (
          <PromisedLineItems lineItems={lineItems} order={order} />
        ) : (
          <HStack gap="space-8" alignItems="center">
            <Icon name="about" size="l" color="text-secondary" />
            <Text variant="bodySmall" color="text-secondary" flexShrink={1}>
              {t("OrderManagement.OrderDetailsSection.OrderDetailsNotFound")}
            </Text>
          </HStack>
        )}
      </VStack>
    </ElevatedBox>
  );
}
