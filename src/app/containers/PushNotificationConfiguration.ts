import { useConfigureFirebasePushNotifications } from "@/features/notifications/push/useConfigureFirebasePushNotifications";
import { usePushNotificationEducationalPrompt } from "./usePushNotificationEducationalPrompt";

/** Receives push messages, and tells at a good moment what they are good for. */
export function PushNotificationConfiguration() {
  useConfigureFirebasePushNotifications();
  usePushNotificationEducationalPrompt();
  return null;
}
