import { useRef } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { PushNotificationEducationalPromptSheet } from "@/features/notifications/PushNotificationEducationalPromptSheet";
import { useSheet } from "@/shared/components/sheets/useSheet";
import { useNotificationsPermission } from "@/shop/notifications/useNotificationsPermission";

const FAVORITE_COUNTS_FOR = 30_000;
const PAUSE_BETWEEN_PROMPTS = 90 * 24 * 60 * 60 * 1000;

/** Offers notifications to somebody who has just saved a product, every three months at most. */
export function usePushNotificationEducationalPrompt() {
  const favorite = useRef<{ imageUrl: string; addedAt: number }>(undefined);
  const { permission } = useNotificationsPermission();
  const [shownDate, setShownDate] = usePersistedState<string>("pushNotificationEducationalPromptShownDate");
  const showSheet = useSheet();

  const { send } = useActions(() => ({
    trackFavoriteAdded({ variantImageUrl = "" }: { variantImageUrl?: string }) {
      favorite.current = { imageUrl: variantImageUrl, addedAt: Date.now() };
    },
    prompt() {
      const saved = favorite.current;
      if (!saved || Date.now() - saved.addedAt >= FAVORITE_COUNTS_FOR) return;
      favorite.current = undefined;
      const isDue = !shownDate || Date.now() - Date.parse(shownDate) >= PAUSE_BETWEEN_PROMPTS;
      // Undefined: the date is still being read.
      if (!permission || permission === "authorized" || shownDate === undefined || !isDue) return;
      setShownDate(new Date().toISOString());
      showSheet((closeSheet) => (
        <PushNotificationEducationalPromptSheet imgUrl={saved.imageUrl} closeSheet={closeSheet} />
      ));
    },
  }));
  useEventBusConsumer({ eventId: "favorite_added", observer: send.trackFavoriteAdded });
  useEventBusConsumer({ eventId: "product_list_sheet_dismissed", observer: send.prompt });
  return { trackFavoriteAdded: send.trackFavoriteAdded };
}
