import type { NotificationsPermission } from "./types";

// No message reaches a browser, and so there is nothing to allow. To see what phones show, the page's address can say
// otherwise, such as `?notifications=undetermined`.
let permission = (new URLSearchParams(globalThis.location?.search).get("notifications") ?? undefined) as
  | NotificationsPermission
  | undefined;

export const checkPermissions = async () => permission;

export async function requestPermission() {
  if (permission === "undetermined") permission = "authorized";
  return permission;
}

export const openNotificationSettings = async () => undefined;
