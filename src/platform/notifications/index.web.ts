import { textsOf } from "./payload";
import type { NotificationsPermission, PushMessage, ReceivedPush } from "./types";

// No message reaches a browser, and so there is nothing to allow. To see what phones show, the page's address can say
// otherwise, such as `?notifications=undetermined`. With `?push={"data":{"order_id":"1"}}` a push has started the app.
const address = new URLSearchParams(globalThis.location?.search);
let permission = (address.get("notifications") ?? undefined) as NotificationsPermission | undefined;
let launchPush = address.get("push");

export const checkPermissions = async () => permission;

export async function requestPermission() {
  if (permission === "undetermined") permission = "authorized";
  return permission;
}

/** Stands for the owner of a phone, who has made up their mind. */
export function decide(decision: NotificationsPermission | undefined) {
  permission = decision;
}

export const openNotificationSettings = async () => undefined;

export const getPushToken = async (): Promise<string | undefined> => permission && "browser";

export const canAskForPermission = async () => permission === "undetermined";

export async function getLaunchNotification(): Promise<PushMessage | undefined> {
  const push = launchPush;
  launchPush = null;
  return push ? messageOf(JSON.parse(push)) : undefined;
}

export const clearNotifications = async () => undefined;

const listeners = new Set<(push: ReceivedPush) => void>();

export function onNotification(hear: (push: ReceivedPush) => void) {
  listeners.add(hear);
  return () => void listeners.delete(hear);
}

/** Stands for the push service: the app gets this push now. */
export function receive({ isOpened = false, ...push }: Partial<ReceivedPush>) {
  for (const hear of [...listeners]) hear({ ...messageOf(push), isOpened });
}

const messageOf = ({ data, title = "", body = "", action }: Partial<PushMessage>): PushMessage => ({
  data: textsOf(data),
  title,
  body,
  action,
});

// For the page's own scripts: `dispatchEvent(new CustomEvent("push", { detail }))`.
globalThis.addEventListener?.("push", (event) =>
  receive((event as CustomEvent<Partial<ReceivedPush>>).detail),
);
