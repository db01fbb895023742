import { type ReadonlySignal, useComputed } from "@preact/signals-react";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import type { CashAnnouncement } from "@/features/store/cash-offer/cashAnnouncements";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";
import type { StoreAnnouncement } from "./context";

interface Options {
  own: ReadonlySignal<readonly StoreAnnouncement[] | null | undefined>;
  /** The store has come, or failed. */
  isStoreKnown: ReadonlySignal<boolean>;
  cash: ReadonlySignal<readonly CashAnnouncement[]>;
  isCashKnown: ReadonlySignal<boolean>;
  /** There is something to show as soon as the page is ready. */
  isPresentable: ReadonlySignal<boolean>;
}

/** Milliseconds that the page waits for the store, and of these for its cash rewards. */
const PATIENCE = 1000;
const PATIENCE_FOR_CASH = 500;

/** What stands above a store's page. The page waits for it, and what comes later waits for the next visit. */
export function useStoreAnnouncements({ own, isStoreKnown, cash, isCashKnown, isPresentable }: Options) {
  const hasWaitedForCash = useReadyWithin(PATIENCE_FOR_CASH, isCashKnown);
  const isReady = useReadyWithin(
    PATIENCE,
    useComputed(() => isStoreKnown.value && hasWaitedForCash.value),
  );
  const isPageShown = useComputed(() => isReady.value && isPresentable.value);
  const ownRoom = useRoomAbove({ isThere: useComputed(() => !!own.value?.length), isPageShown });
  const cashRoom = useRoomAbove({ isThere: useComputed(() => cash.value.length > 0), isPageShown });

  const cashAnnouncements = useComputed(() =>
    isPageShown.value && cashRoom.hasRoom.value ? cash.value : [],
  );
  const announcements = useComputed(() => [
    ...((isPageShown.value && ownRoom.hasRoom.value && own.value) || []),
    ...cashAnnouncements.value,
  ]);
  return { isReady, isPageShown, cashAnnouncements, announcements };
}
