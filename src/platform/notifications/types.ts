/** "undetermined" until the system has asked the owner. */
export type NotificationsPermission = "undetermined" | "authorized" | "rejected";

/** A push message, the same from both systems. */
export interface PushMessage {
  /** The sender's fields; all values are texts. */
  data: Record<string, string>;
  title: string;
  body: string;
  /** The button that the user chose on it; absent when they pressed the message itself. */
  action?: string;
}

export interface ReceivedPush extends PushMessage {
  /** Whether the user pressed it. Otherwise it came in while the app was open. */
  isOpened: boolean;
}
