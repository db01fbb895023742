import { formatMoneyV2 } from "@/core/money";
import { getNonReturnableReason } from "@/features/orders/returns/returnTexts";
import { Box } from "@/shared/components/box/Box";
import { LineItemImage } from "@/shared/components/images/LineItemImage";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { NonReturnableItemFragment } from "./requestReturn.generated";

interface Props {
  item: NonReturnableItemFragment;
  /** Above it stand others with a box to tick. Its picture stays in line with theirs. */
  isBelowChoices: boolean;
}

/** Something that stays with the buyer, and why. */
export function NonReturnableLineItem({ item: { lineItem, quantityDetails }, isBelowChoices }: Props) {
  const { flexDirection, isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Box
      flexDirection={flexDirection}
      gap="space-12"
      alignItems={isAccessibleFontScale ? "flex-start" : "center"}
      paddingLeft={isBelowChoices ? "space-40" : undefined}
    >
      <Box opacity={0.6}>
        <LineItemImage image={lineItem?.image} imageSize={64} />
      </Box>
      <VStack flex={isAccessibleFontScale ? undefined : 1}>
        <Text variant="bodyTitleSmall" color="text-secondary">
          {lineItem?.title}
        </Text>
        {quantityDetails?.map(({ quantity, reason }) => {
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
      <Text variant="bodySmall" color="text-secondary">
        {formatMoneyV2(lineItem?.unitPrice)}
      </Text>
    </Box>
  );
}
