import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

/** What reductions take off a line. */
export const DiscountAppliedLabel = ({ discountAmount }: { discountAmount: MoneyV2 }) => (
  <HStack justifyContent="space-between" gap="space-12">
    <Text variant="caption" color="text-secondary" flexShrink={1}>
      {t("Cart.DiscountsApplied")}
    </Text>
    <Text variant="caption" color="text-secondary">
      {`-${formatMoneyV2(discountAmount)}`}
    </Text>
  </HStack>
);
