import { getLaunchNotification } from "@/platform/notifications";
import { type FormattedNotification, formatInitialNotification } from "./formattedNotification";
import { isAuthenticationUserResponse } from "./notificationTypes";

// The phone gives the push that has started the app only once, and two places ask for it.
let left: FormattedNotification | undefined;

async function read() {
  const message = await getLaunchNotification();
  return message && formatInitialNotification(message);
}

/** The push by which the user has answered a purchase and so started the app. Any other is left for later. */
export async function takeInitialAuthenticationResponse() {
  const notification = await read();
  if (notification && isAuthenticationUserResponse(notification)) return notification;
  left = notification;
}

/** The push by which the user has started the app. */
export async function takeInitialNotification() {
  const notification = left ?? (await read());
  left = undefined;
  return notification;
}
