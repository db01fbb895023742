import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { cardLook } from "@/shop/orders/cardLook";

const CARDS = [0, 1, 2, 3, 4];
/** The store's logo, then two products. */
const ROWS = [24, 40, 40];

export const OrdersListLoadingPlaceholder = () => (
  <VStack gap="space-12" paddingHorizontal="screen-margin" paddingTop="space-8">
    {CARDS.map((card) => (
      <ElevatedBox key={card} testID="ORDERS_LIST_PLACEHOLDER" {...cardLook}>
        <VStack gap="space-12" padding="space-16">
          {ROWS.map((size, row) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows are alike
            <HStack key={row} gap="space-12" alignItems="center">
              <PlaceholderBox width={size} height={size} borderRadius="radius-8" />
              <PlaceholderBox isText width="50%" height={16} />
            </HStack>
          ))}
        </VStack>
      </ElevatedBox>
    ))}
  </VStack>
);
