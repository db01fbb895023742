import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

export const PaymentCardsPlaceholder = () => (
  <VStack gap="space-12">
    <HStack alignItems="center" justifyContent="space-between">
      <PlaceholderBox isText width={120} height={25} />
      <PlaceholderBox width={100} height={34} borderRadius="radius-8" />
    </HStack>
    <PlaceholderBox height={200} borderRadius="radius-16" />
  </VStack>
);
