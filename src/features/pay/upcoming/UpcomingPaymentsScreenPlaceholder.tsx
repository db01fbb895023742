import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";

export const UpcomingPaymentsScreenPlaceholder = () => (
  <VStack flex={1}>
    <OrderItemPlaceholder />
    <OrderItemPlaceholder />
    <OrderItemPlaceholder />
  </VStack>
);

/** Stands for a plan with its next payment. */
export const OrderItemPlaceholder = () => (
  <HStack justifyContent="space-between" paddingHorizontal="screen-margin" paddingVertical="space-12">
    <HStack alignItems="center" gap="space-16">
      <PlaceholderBox width={48} height={48} borderRadius="radius-max" />
      <VStack gap="space-8">
        <PlaceholderBox isText width={154} height={10} />
        <PlaceholderBox isText width={154} height={10} />
      </VStack>
    </HStack>
    <PlaceholderBox isText width={46} height={10} />
  </HStack>
);
