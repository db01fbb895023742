import type { MessageData } from "@/platform/backgroundMessages";
import { keyValueStore } from "@/platform/keyValueStore";

/** Marks the orders tab as unread when a message about an order comes while nobody looks at the app. */
export async function keepUnreadOrdersMark({ order_id, tracker_id }: MessageData) {
  if (order_id || tracker_id) await keyValueStore.setItem("hasUnreadOrdersAndTrackersNotifications", "true");
}
