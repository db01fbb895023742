import { useCurrentPageData } from "@/core/currentPage/context";
import { useEventBusConsumer } from "@/core/eventBus";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { useOnAppActivate } from "@/platform/appState";
import { keyValueStore } from "@/platform/keyValueStore";

const KEY = ASYNC_STORAGE_KEYS.hasUnreadOrdersAndTrackersNotifications;

/** Whether a push told of an order or a parcel since the user last opened the Orders tab. */
export function useHasUnreadOrdersAndTrackersNotifications() {
  const [hasUnread, setHasUnread] = usePersistedState<boolean>(KEY, { defaultValue: false });
  const { getActiveTab } = useCurrentPageData();
  const isElsewhere = () => getActiveTab() !== "Orders";

  useOnAppActivate(async () => {
    if (!isElsewhere()) return;
    try {
      // A push that came in the background wrote past this state.
      const stored = await keyValueStore.getItem(KEY);
      if (stored) setHasUnread(JSON.parse(stored));
    } catch {
      // Then what is known stays.
    }
  });
  useEventBusConsumer({
    eventIds: ["order_notification_received", "tracker_notification_received"],
    observer: () => isElsewhere() && setHasUnread(true),
  });
  useEventBusConsumer({ eventId: "orders_tab_opened", observer: () => setHasUnread(false) });

  return hasUnread ?? false;
}
