import {
  addNotificationReceivedListener,
  addNotificationResponseReceivedListener,
  clearLastNotificationResponse,
  DEFAULT_ACTION_IDENTIFIER,
  dismissAllNotificationsAsync,
  getDevicePushTokenAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  type Notification,
  type NotificationHandler,
  type NotificationPermissionsStatus,
  type NotificationResponse,
  type PushNotificationTrigger,
  requestPermissionsAsync,
  setBadgeCountAsync,
  setNotificationHandler,
} from "expo-notifications";
import { Linking, Platform } from "react-native";
import { BUNDLE_IDENTIFIER } from "@/core/build";
import { sleep } from "@/core/lib/sleep";
import { registerButtons } from "./buttons";
import { textsOf } from "./payload";
import type { NotificationsPermission, PushMessage, ReceivedPush } from "./types";

function permissionOf({ granted, status }: NotificationPermissionsStatus): NotificationsPermission {
  if (granted) return "authorized";
  return status === "undetermined" ? "undetermined" : "rejected";
}

/** Whether the system lets the app show notifications. Absent where there are none. */
export const checkPermissions = async (): Promise<NotificationsPermission | undefined> =>
  permissionOf(await getPermissionsAsync());

/** Lets the system ask, which it does only once, and gives the answer. */
export const requestPermission = async (): Promise<NotificationsPermission | undefined> =>
  permissionOf(await requestPermissionsAsync());

/** Opens the system's settings for the app's notifications. */
export const openNotificationSettings = (): Promise<void> =>
  Platform.OS === "android"
    ? Linking.sendIntent("android.settings.APP_NOTIFICATION_SETTINGS", [
        { key: "android.provider.extra.APP_PACKAGE", value: BUNDLE_IDENTIFIER },
      ])
    : Linking.openSettings();

/** Milliseconds. An iPhone offline, or in an office whose network blocks the push service, never hears from it. */
const PATIENCE = 5000;

/** Where the push service reaches this phone. Fails where it doesn't, such as in a simulator. */
export async function getPushToken(): Promise<string | undefined> {
  const token = await Promise.race([getDevicePushTokenAsync(), sleep(PATIENCE)]);
  if (!token) throw new Error("The push service doesn't answer");
  return token.data;
}

/** Hears each push that comes in or is pressed while the app runs. */
export function onNotification(hear: (push: ReceivedPush) => void) {
  setNotificationHandler(quiet);
  // They are an extra: without them a press on the message opens the same.
  registerButtons().catch(() => undefined);
  const subscriptions = [
    addNotificationReceivedListener((notification) => hear({ ...messageOf(notification), isOpened: false })),
    addNotificationResponseReceivedListener((response) => {
      const message = takeOpened(response);
      if (message) hear({ ...message, isOpened: true });
    }),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
}

/** The push by which the user has started the app. It is given once. */
export async function getLaunchNotification(): Promise<PushMessage | undefined> {
  const response = getLastNotificationResponse();
  return response ? takeOpened(response) : undefined;
}

/** Whether the system would still show its question. */
export async function canAskForPermission(): Promise<boolean> {
  const { granted, canAskAgain } = await getPermissionsAsync();
  return !granted && canAskAgain;
}

/** Takes away those that the phone still shows, and the number on the app's icon. */
export async function clearNotifications() {
  await Promise.all([dismissAllNotificationsAsync(), setBadgeCountAsync(0)]);
}

/** While the app is open, it says itself what has come in. */
const quiet: NotificationHandler = {
  handleNotification: async () => ({
    shouldShowBanner: false,
    shouldShowList: false,
    shouldPlaySound: false,
    shouldSetBadge: true,
  }),
};

let lastOpenedId: string | undefined;

/** The system keeps the last one, and may also tell the listener of it. A later user must not get it again. */
function takeOpened({ notification, actionIdentifier }: NotificationResponse): PushMessage | undefined {
  clearLastNotificationResponse();
  const { identifier } = notification.request;
  if (identifier === lastOpenedId) return;
  lastOpenedId = identifier;
  const action = actionIdentifier === DEFAULT_ACTION_IDENTIFIER ? undefined : actionIdentifier;
  return { ...messageOf(notification), action };
}

function messageOf({ request: { content, trigger } }: Notification): PushMessage {
  const { payload, remoteMessage } = (trigger ?? {}) as Partial<PushNotificationTrigger>;
  return {
    // Android's own notifications hand on only the content when they are pressed.
    data: textsOf(payload ?? remoteMessage?.data ?? content.data),
    title: content.title ?? "",
    body: content.body ?? "",
  };
}
