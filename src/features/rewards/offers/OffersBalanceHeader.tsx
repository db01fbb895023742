import { t } from "@/core/i18n/translator";
import { TovoCashBalanceCard } from "@/features/feed/cards/balance/TovoCashBalanceCard";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import type { ExpirationReminder } from "@/shop/rewards/expirations";
import type { CashAbove } from "./useCashAbove";

/** What the user can spend on the offers below, and what of it ends within a week. */
export function OffersBalanceHeader({ cash }: { cash: CashAbove }) {
  if (!cash.value) return null;
  const { balance, reminder } = cash.value;
  return (
    <VStack gap="space-12" paddingHorizontal="screen-margin" paddingBottom="space-8">
      <TovoCashBalanceCard balance={balance} />
      {reminder && <OffersHeaderExpirationReminder {...reminder} />}
    </VStack>
  );
}

function OffersHeaderExpirationReminder(summary: ExpirationReminder) {
  const { navigate } = useTovoNavigation();
  return (
    <ElevatedBox shadow="xs" borderRadius="radius-16" backgroundColor="bg-fill-brand">
      <Touchable onPress={() => navigate("TovoCash.Activity", {})}>
        <Text variant="bodySmall" color="text-fixed-light" padding="card-padding">
          {t("Boosts.Offers.Expiration.Updated", { ...summary })}
        </Text>
      </Touchable>
    </ElevatedBox>
  );
}
