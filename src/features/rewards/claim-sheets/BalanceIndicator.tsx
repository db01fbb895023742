import type { MoneyV2 } from "@/core/money";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextVariantStyle } from "@/shared/components/text/useTextVariantStyle";
import { useAccessibleSize } from "@/shared/components/text-scale/textScale";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";
import { MoneyTicker } from "@/shop/rewards/MoneyTicker";

interface Props {
  label: string;
  balance: MoneyV2;
  color: ColorToken;
}

/** The new balance, counted up once its sheet is there. */
export function BalanceIndicator({ label, balance, color }: Props) {
  const { colors } = useTheme();
  // The wheels don't grow by themselves.
  const fontSize = useAccessibleSize(useTextVariantStyle("bodyLarge").fontSize ?? 0);
  return (
    <HStack
      alignSelf="center"
      alignItems="center"
      justifyContent="center"
      flexWrap="wrap"
      gap="space-4"
      paddingHorizontal="space-12"
      paddingVertical="space-4"
      borderRadius="radius-max"
      backgroundColor="bg-overlay-fixed-light-20"
    >
      <Text color={color} textAlign="center">
        {label}
      </Text>
      <MoneyTicker amount={balance} animationDelay={500} style={{ color: colors[color], fontSize }} />
    </HStack>
  );
}
