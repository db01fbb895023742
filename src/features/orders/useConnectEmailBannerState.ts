import { useActions } from "@/core/state/hooks";
import { useSharedStateSetter } from "@/core/state/sharedState";
import { DateSerializer } from "@/core/storage/serializers";
import { usePersistedState } from "@/core/storage/usePersistedState";

/** The home feed's cards that ask for a mailbox. */
const connectCards = ["connect_gmail", "connect_outlook", "connect_gmail_or_outlook"];

/** Where the app may next ask for a mailbox. TODO(orders): the orders tab's turns. */
export function useConnectEmailBannerState() {
  const [, setDismissedOnHome] = usePersistedState<Date>("dismissedConnectEmailOnHomeFeedDate", {
    serializer: DateSerializer,
  });
  const { setValue: setDismissedNow } = useSharedStateSetter("dismissedConnectEmailDuringSession", false);
  return useActions(() => ({
    dismissOnHome(cardId: string) {
      if (!connectCards.includes(cardId)) return;
      setDismissedOnHome(new Date());
      setDismissedNow(true);
    },
  })).send;
}
