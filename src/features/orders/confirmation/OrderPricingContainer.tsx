import { formatMoneyV2 } from "@/core/money";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken } from "@/shared/components/theme/theme";

interface Props extends BoxProps {
  description: string;
  price?: Parameters<typeof formatMoneyV2>[0] | null;
  /** In place of the price. */
  priceLabel?: string;
  strong?: boolean;
  subtext?: string;
  descriptionColor?: ColorToken;
  priceColor?: ColorToken;
}

/** One line of what an order cost. */
export function OrderPricingContainer({
  description,
  price,
  priceLabel = price ? formatMoneyV2(price) : "-",
  strong = false,
  subtext,
  descriptionColor,
  priceColor,
  ...box
}: Props) {
  const variant = strong ? "subtitle" : "bodySmall";
  return (
    <Box accessible {...box}>
      <HStack justifyContent="flex-end" alignItems="center" gap="space-12">
        <Text
          testID="order-pricing-container-description"
          flex={1}
          variant={variant}
          color={descriptionColor}
        >
          {description}
        </Text>
        <Text testID="order-pricing-container-price" variant={variant} color={priceColor}>
          {priceLabel}
        </Text>
      </HStack>
      {subtext && (
        <Text testID="order-pricing-container-subtext" variant="bodySmall" color="text-secondary">
          {subtext}
        </Text>
      )}
    </Box>
  );
}
