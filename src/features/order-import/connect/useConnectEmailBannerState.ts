import { addDays } from "date-fns/addDays";
import { useActions } from "@/core/state/hooks";
import { useSharedState } from "@/core/state/sharedState";
import { DateSerializer } from "@/core/storage/serializers";
import { usePersistedState } from "@/core/storage/usePersistedState";

/** The home feed's cards that ask for a mailbox. */
const connectCards = ["connect_gmail", "connect_outlook", "connect_gmail_or_outlook"];

/** "reconnect" is for a mailbox that was lost. */
type OrdersBanner = "connect" | "reconnect";

/** So long after one place was told no, the next one asks. */
const DAYS_OF_A_TURN = 180;

const isRecent = (date: Date | null | undefined) =>
  !!date && addDays(date, DAYS_OF_A_TURN).getTime() > Date.now();

const useDismissal = (key: string) => usePersistedState<Date>(key, { serializer: DateSerializer });

/**
 * Where the app may next ask for a mailbox: on home, then above the orders, then where packages are added. The next
 * place has its turn after the app's next start. While the stored dates are read, none has.
 */
export function useConnectEmailBannerState() {
  const [onHome, setOnHome] = useDismissal("dismissedConnectEmailOnHomeFeedDate");
  const [onOrders, setOnOrders] = useDismissal("dismissedConnectEmailOnOrdersDate");
  const [onAddOrder, setOnAddOrder] = useDismissal("dismissedConnectEmailOnAddOrderManuallyDate");
  const [isReconnectDismissed, setReconnectDismissed] = usePersistedState(
    "orders_list_reconnect_account_notification_dismissed",
    { defaultValue: false },
  );
  const { value: isDismissedNow, setValue: setDismissedNow } = useSharedState(
    "dismissedConnectEmailDuringSession",
    false,
  );
  const isKnown = ![onHome, onOrders, onAddOrder, isReconnectDismissed].includes(undefined);

  const { send } = useActions(() => ({
    dismissOnHome(cardId: string) {
      if (!connectCards.includes(cardId)) return;
      setOnHome(new Date());
      setDismissedNow(true);
    },
    dismissOnOrder(banner: OrdersBanner) {
      if (banner === "connect") setOnOrders(new Date());
      else setReconnectDismissed(true);
      setDismissedNow(true);
    },
    dismissOnAddOrderManually: () => setOnAddOrder(new Date()),
    clearState() {
      for (const setDate of [setOnHome, setOnOrders, setOnAddOrder]) setDate(null);
      setReconnectDismissed(false);
      setDismissedNow(false);
    },
  }));

  return {
    getShowConnectEmailOnOrders(banner: OrdersBanner) {
      const isDismissed = banner === "connect" ? isRecent(onOrders) : isReconnectDismissed;
      return isKnown && !isDismissed && isRecent(onHome) && !isDismissedNow;
    },
    showOnAddOrderManually: isKnown && isRecent(onOrders) && !isDismissedNow && !isRecent(onAddOrder),
    ...send,
  };
}
