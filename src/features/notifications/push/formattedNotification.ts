import { Platform } from "react-native";
import type { PushMessage, ReceivedPush } from "@/platform/notifications/types";

/** What senders write into a push. All of it comes as text. */
export interface PushPayload {
  push_type?: string;
  push_id?: string;
  /** "APNS", or "local" when the push comes from the phone itself. */
  push_source?: string;
  push_agent?: string;
  push_object_id?: string;
  push_object_type?: string;
  user_interaction?: string;

  order_id?: string;
  delivery_id?: string;
  /** The wallet's own id of an order that is paid in instalments. */
  pay_order_id?: string;
  /** What has happened to the instalments. */
  section?: string;
  line_item_id?: string;
  /** How many orders a search has found. */
  order_count?: string;

  product_id?: string;
  variant_id?: string;
  product_online_store_url?: string;
  reze_has_native_product_pages_enabled?: string;

  /** What the app shows when it is open. */
  foreground_title?: string;
  foreground_body?: string;
  foreground_cta?: string;
  foreground_image_uri?: string;
  foreground_image_alt?: string;
  /** Without its scheme. */
  deeplink_path?: string;

  /** Names the purchase that waits for an answer. */
  auth_code?: string;
  analytics_trace_id?: string;
  reze_name?: string;
  purchase_amount?: string;
  location?: string;
  expires_at?: string;

  publisher_reze_id?: string;
  utm_id?: string;
  utm_source?: string;
  utm_medium?: string;
  utm_campaign?: string;
  utm_content?: string;
  "CIO-Delivery-ID"?: string;
  "CIO-Delivery-Token"?: string;
}

/** A push as all handlers get it. */
export interface FormattedNotification extends Omit<PushMessage, "data"> {
  data: PushPayload;
  /** It came in while the app was open. Otherwise the user has opened it. */
  foreground: boolean;
  /** "killed" when the push has started the app. */
  device_state: "foreground" | "background" | "killed";
}

export const formatNotification = ({ isOpened, ...message }: ReceivedPush): FormattedNotification => ({
  ...withSource(message),
  foreground: !isOpened,
  device_state: isOpened ? "background" : "foreground",
});

export const formatInitialNotification = (message: PushMessage): FormattedNotification => ({
  ...withSource(message),
  foreground: false,
  device_state: "killed",
});

/** Android's senders name it themselves. */
function withSource(message: PushMessage) {
  if (Platform.OS !== "ios") return message;
  return { ...message, data: { ...message.data, push_source: message.action ? "local" : "APNS" } };
}
