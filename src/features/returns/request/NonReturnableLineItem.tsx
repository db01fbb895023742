import { getNonReturnableReason } from "@/features/returns/returnTexts";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { NonReturnableItemFragment } from "./requestReturn.generated";

/** Something that stays with the buyer, and why. */
export const NonReturnableLineItem = ({ item }: { item: NonReturnableItemFragment }) => (
  <HStack gap="space-12" alignItems="center" opacity={0.6}>
    <LineItemImage image={item.lineItem?.image} imageSize={64} />
    <VStack flex={1}>
      <Text variant="bodyTitleSmall">{item.lineItem?.title}</Text>
      {item.quantityDetails?.map(({ quantity, reason }) => {
        const text = getNonReturnableReason(reason);
        return (
          text && (
            <Text key={reason} variant="bodySmall" color="text-secondary">
              {quantity > 1 ? `${quantity} × ${text}` : text}
            </Text>
          )
        );
      })}
    </VStack>
  </HStack>
);
