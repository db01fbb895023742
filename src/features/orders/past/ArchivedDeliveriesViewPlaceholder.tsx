import { VStack } from "@/shared/components/layout/Stack";
import { DeliveryCardPlaceholder } from "./DeliveryCardPlaceholder";

const CARDS = [...Array(10).keys()];

export const ArchivedDeliveriesViewPlaceholder = () => (
  <VStack gap="space-12" paddingHorizontal="screen-margin">
    {CARDS.map((card) => (
      <DeliveryCardPlaceholder key={card} />
    ))}
  </VStack>
);
