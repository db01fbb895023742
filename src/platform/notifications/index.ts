import {
  getPermissionsAsync,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
} from "expo-notifications";
import { Linking, Platform } from "react-native";
import { BUNDLE_IDENTIFIER } from "@/core/build";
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

// TODO(notifications): these four.
/** Where the push service reaches this phone. */
export const getPushToken = async (): Promise<string | undefined> => undefined;

/** Hears each push that comes in or is pressed while the app runs. */
export const onNotification = (_hear: (push: ReceivedPush) => void) => () => undefined;

/** The push by which the user has started the app. It is given once. */
export const getLaunchNotification = async (): Promise<PushMessage | undefined> => undefined;

/** Whether the system would still show its question. */
export const canAskForPermission = async (): Promise<boolean> => false;
