import { type ReadonlySignal, useComputed, useSignal } from "@preact/signals-react";
import { useLayoutEffect } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { isEssentiallyZeroOrLess } from "@/core/money";
import { useConst } from "@/core/state/hooks";
import { TovoCashBalanceCard } from "@/features/feed/cards/balance/TovoCashBalanceCard";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { ElevatedBox } from "@/shared/components/box/ElevatedBox";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { type ExpirationReminder, expirationReminderSummary } from "@/shop/rewards/expirations";
import { TOVO_CASH_OFFER_ELIGIBILITY_CHANGES } from "@/shop/rewards/refreshCash";
import { useTovoCashExtraInfo } from "@/shop/rewards/useTovoCashBalance";

const SOON_DAYS = 7;

/** What the user can spend on the offers below, and what of it ends within a week. */
export function OffersBalanceHeader({ sections }: { sections: ReadonlySignal<readonly unknown[]> }) {
  const { availableTovoCash, tovoCashExpirations: expirations = [] } = useTovoCashExtraInfo();
  const now = useConst(() => new Date());
  const summary = expirationReminderSummary({
    expirations,
    now,
    soonDays: SOON_DAYS,
    includeLowValues: true,
  });
  const hasCash = !!availableTovoCash && !isEssentiallyZeroOrLess(availableTovoCash);
  const isThere = useSignal(false);
  useLayoutEffect(() => {
    isThere.value = hasCash || !!summary;
  });
  const isPageShown = useComputed(() => sections.value.length > 0);
  const { hasRoom, letIn } = useRoomAbove({ isThere, isPageShown });
  // The user has done something for it.
  useEventBusConsumer({ eventIds: TOVO_CASH_OFFER_ELIGIBILITY_CHANGES, observer: letIn });
  if (!hasRoom.value || !(hasCash || summary)) return null;
  return (
    <VStack gap="space-12" paddingHorizontal="screen-margin" paddingBottom="space-8">
      <TovoCashBalanceCard balance={availableTovoCash} />
      {summary && <OffersHeaderExpirationReminder {...summary} />}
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
