import { useState } from "react";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { type OrderToMark, useMarkOrderAsDeliveredMutation } from "@/features/orders/useMarkOrderAsDelivered";
import { Button } from "@/shared/components/buttons/Button";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  order: OrderToMark;
  /** Whether the app hears of the package's arrival by itself. */
  hasTracking: boolean;
}

/** In place of what is in a package that nothing is known of. */
export function DeliveryCardEmptyState({ order, hasTracking }: Props) {
  return (
    <VStack gap="space-12">
      <HStack gap="space-8" alignItems="center">
        <Icon name="about" size="l" color="text-secondary" />
        <Text variant="bodySmall" color="text-secondary" flexShrink={1}>
          {t("OrderManagement.OrderDetailsSection.OrderDetailsNotFound")}
        </Text>
      </HStack>
      {!hasTracking && <MarkAsDeliveredButton order={order} />}
    </VStack>
  );
}

function MarkAsDeliveredButton({ order }: Pick<Props, "order">) {
  const { reportEvent } = useQuillet();
  const markAsDelivered = useMarkOrderAsDeliveredMutation();
  const [isMarking, setMarking] = useState(false);
  const mark = async () => {
    setMarking(true);
    await markAsDelivered(order, () =>
      reportEvent({
        type: "interaction",
        interactionType: InteractionType.OrderManagementMarkAsDelivered,
        uiComponentId: "mark_order_as_delivered_button",
        pageType: PageType.OrderManagement,
        interactionValue: order.id,
      }),
    );
    setMarking(false);
  };
  return (
    <Button
      variant="tertiary"
      text={t("OrderManagement.OrderDetailsSection.MarkAsDelivered")}
      loading={isMarking}
      onPress={mark}
    />
  );
}
