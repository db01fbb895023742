import { signal } from "@preact/signals-react";
import { useEffect } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { useEventBusConsumer } from "@/core/eventBus";
import { useOnAppActivate } from "@/platform/appState";
import { checkPermissions } from "@/platform/notifications";
import type { NotificationsPermission } from "@/platform/notifications/types";

const permission = signal<NotificationsPermission | undefined>(undefined);

/** Gives what the system says now. */
async function refresh() {
  try {
    permission.value = await checkPermissions();
  } catch (error) {
    bugsnag.warn(error);
  }
  return permission.peek();
}

/**
 * Whether the system lets the app show notifications, also after a change in its settings. Absent until it is known,
 * and where there are none.
 */
export function useNotificationsPermission() {
  useEffect(() => void refresh(), []);
  useOnAppActivate(refresh);
  useEventBusConsumer({ eventId: "push_notification_state_updated", observer: refresh });
  return { permission: permission.value, refresh };
}
