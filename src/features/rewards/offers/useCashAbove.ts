import { type ReadonlySignal, useComputed } from "@preact/signals-react";
import { useEventBusConsumer } from "@/core/eventBus";
import { isEssentiallyZeroOrLess } from "@/core/money";
import { useConst } from "@/core/state/hooks";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { TovoCashExtraInfoDocument, TovoCashInfoDocument } from "@/shop/rewards/cash.generated";
import { cashBackRate, getTovoCashExtraInfo } from "@/shop/rewards/cashBalance";
import { expirationReminderSummary } from "@/shop/rewards/expirations";
import { TOVO_CASH_OFFER_ELIGIBILITY_CHANGES } from "@/shop/rewards/refreshCash";

const SOON_DAYS = 7;
/** Milliseconds from the page's opening, of which the offers themselves need most. */
const PATIENCE = 3000;

/** `TovoCashProvider` asks the server. */
const known = { variables: {}, fetchPolicy: "cache-only" } as const;

/** The user's cash for a place above the offers, which wait a moment for it so that it doesn't push them down later. */
export function useCashAbove(areOffersLoading: ReadonlySignal<boolean>) {
  const info = useQuerySignal(TovoCashInfoDocument, known);
  const extraInfo = useQuerySignal(TovoCashExtraInfoDocument, known);
  const now = useConst(() => new Date());

  const takesPart = useComputed(() => cashBackRate(info.data.value) !== undefined);
  const cash = useComputed(() => {
    if (!takesPart.value) return undefined;
    const { availableTovoCash, tovoCashExpirations = [] } = getTovoCashExtraInfo(extraInfo.data.value);
    const balance =
      availableTovoCash && !isEssentiallyZeroOrLess(availableTovoCash) ? availableTovoCash : undefined;
    const reminder = expirationReminderSummary({
      expirations: tovoCashExpirations,
      now,
      soonDays: SOON_DAYS,
      includeLowValues: true,
    });
    return balance || reminder ? { balance, reminder } : undefined;
  });

  const isReady = useReadyWithin(
    PATIENCE,
    useComputed(() => !!info.data.value && (!takesPart.value || !!extraInfo.data.value)),
  );
  const loading = useComputed(() => areOffersLoading.value || !isReady.value);
  const { hasRoom, letIn } = useRoomAbove({
    isThere: useComputed(() => !!cash.value),
    isPageShown: useComputed(() => !loading.value),
  });
  // The user has done something for it.
  useEventBusConsumer({ eventIds: TOVO_CASH_OFFER_ELIGIBILITY_CHANGES, observer: letIn });
  return { loading, cash: useComputed(() => (hasRoom.value ? cash.value : undefined)) };
}

export type CashAbove = ReturnType<typeof useCashAbove>["cash"];
