import type { useQuillet } from "@/analytics/useQuillet";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { ASYNC_STORAGE_KEYS } from "@/core/storage/keys";
import { keyValueStore } from "@/platform/keyValueStore";
import { checkPermissions } from "@/platform/notifications";

const choices = { undetermined: "skip", authorized: "accept", rejected: "reject" } as const;

interface Options {
  reportEvent?: ReturnType<typeof useQuillet>["reportEvent"];
  onAccept?: () => void;
  onReject?: () => void;
}

/** Reports when the user's choice about notifications is another than at the last start. Gives the present one. */
export async function checkPushPermissionStatusChange({ reportEvent, onAccept, onReject }: Options = {}) {
  const key = ASYNC_STORAGE_KEYS.pushNotificationPermissionStatus;
  const [previousChoice, permission] = await Promise.all([keyValueStore.getItem(key), checkPermissions()]);
  // Where there are no notifications, nobody has chosen.
  if (!permission) return;
  const newChoice = choices[permission];
  safeFireAndForget(() => keyValueStore.setItem(key, newChoice));
  if (previousChoice && previousChoice !== newChoice) {
    reportEvent?.({ type: "push_notification_status_change", newChoice, previousChoice });
  }
  if (newChoice === "accept") onAccept?.();
  if (newChoice === "reject") onReject?.();
  return newChoice;
}
