import { t } from "@/core/i18n/translator";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { VStack } from "@/shared/components/layout/Stack";
import { ORDER_PAGE_CARD_LOOK } from "./cardLook";
import { DeliveryCard } from "./DeliveryCard";
import type { OrderContentsFragment } from "./orderContents.generated";
import { PromisedLineItems } from "./PromisedLineItems";

/** What is in an order: a card for each package, and one for what hasn't been sent yet. */
export function OrderDetailsSection({ section: { order } }: { section: OrderContentsFragment }) {
  const deliveries = order?.deliveries?.nodes ?? [];
  const total = deliveries.length;
  const unsent = order?.lineItemsWithoutDeliveries?.flatMap(({ lineItem }) => lineItem ?? []) ?? [];
  return (
    <VStack gap="space-12" marginHorizontal="screen-margin" paddingTop="space-24" paddingBottom="space-8">
      {order &&
        deliveries.map((delivery, index) => (
          <DeliveryCard
            key={delivery.id}
            delivery={delivery}
            order={order}
            badge={
              total > 1 ? t("OrderManagement.OrderDetailsSection.Of", { index: index + 1, total }) : undefined
            }
          />
        ))}
      {order && unsent.length > 0 && (
        <ElevatedBox {...ORDER_PAGE_CARD_LOOK} padding="space-16" testID="line-items-group">
          <PromisedLineItems lineItems={unsent} order={order} isDelivered={false} />
        </ElevatedBox>
      )}
    </VStack>
  );
}
