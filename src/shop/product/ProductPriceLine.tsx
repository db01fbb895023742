import { formatMoneyV2, type MoneyV2, parseValue } from "@/core/money";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { ColorToken, TextVariant } from "@/shared/components/theme/theme";

interface Props {
  price: MoneyV2;
  /** Before reductions. */
  originalPrice?: MoneyV2 | null;
  textVariant?: TextVariant;
  textColor?: ColorToken;
  testID?: string;
}

/** A sum of money, after the one that it was reduced from. */
export const ProductPriceLine = ({
  price,
  originalPrice,
  textVariant = "bodyLargeBold",
  textColor = "text",
  testID,
}: Props) => (
  <HStack flexWrap="wrap" columnGap="space-8" alignItems="baseline" flexShrink={1} testID={testID}>
    {originalPrice && parseValue(originalPrice.amount) > parseValue(price.amount) && (
      <Text variant="bodySmall" color="text-tertiary" textDecorationLine="line-through">
        {formatMoneyV2(originalPrice)}
      </Text>
    )}
    <Text variant={textVariant} color={textColor}>
      {formatMoneyV2(price)}
    </Text>
  </HStack>
);
