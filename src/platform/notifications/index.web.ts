import type { NotificationsPermission, PushMessage, ReceivedPush } from "./types";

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

// TODO(notifications): these five.
export const getPushToken = async (): Promise<string | undefined> => undefined;
export const onNotification = (_hear: (push: ReceivedPush) => void) => () => undefined;
export const getLaunchNotification = async (): Promise<PushMessage | undefined> => undefined;
export const canAskForPermission = async () => permission === "undetermined";

/** Stands for the push service: the app gets this push now. */
export const receive = (_push: ReceivedPush) => undefined;
