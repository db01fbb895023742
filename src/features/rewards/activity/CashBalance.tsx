import { t } from "@/core/i18n/translator";
import { formatMoneyV2 } from "@/core/money";
import { useReturnsToApp } from "@/platform/appState";
import { Box } from "@/shared/components/box/Box";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { CashCoin } from "@/shop/rewards/CashCoin";
import { usePayTovoCashBalance, useTovoCashExpirations } from "@/shop/rewards/useTovoCashBalance";
import { formatDaysLeft, groupExpiringCash } from "./expiringCash";

/** What the user has, and what of it ends within the next days. */
export function CashBalance() {
  const { formattedAvailableTovoCash } = usePayTovoCashBalance();
  useReturnsToApp();
  const expiring = groupExpiringCash(useTovoCashExpirations());
  const { isAccessibleFontScale } = useTextScaleSettings();
  return (
    <Box
      padding="space-20"
      marginTop="space-8"
      marginBottom="space-32"
      borderRadius="radius-20"
      backgroundColor="bg-fill-secondary"
    >
      <HStack alignItems="center" justifyContent="space-between" gap="space-12">
        <Box flexShrink={1} accessible>
          <Text variant="caption" color="text-secondary">
            {t("TovoCash.ActivityRefresh.BalanceCard.Title")}
          </Text>
          {/* A sum that breaks into two lines reads as two. */}
          <Text variant="heroNormal" maxFontSizeMultiplier={1.5} numberOfLines={1} adjustsFontSizeToFit>
            {formattedAvailableTovoCash}
          </Text>
        </Box>
        {!isAccessibleFontScale && <CashCoin size={56} />}
      </HStack>
      {expiring.map(({ key, daysLeft, expiringAmount }) => (
        <Text key={key} variant="bodySmall" color="text-secondary" marginTop="space-4">
          {t("TovoCash.ActivityRefresh.BalanceCard.ExpiringCash.Line", {
            formattedAmount: formatMoneyV2(expiringAmount),
            when: formatDaysLeft(daysLeft),
          })}
        </Text>
      ))}
    </Box>
  );
}
