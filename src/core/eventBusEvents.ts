import type { AppEvent } from "@/analytics/events";
import type { OrderInListFragment } from "@/features/orders/data/ordersList.generated";
import type { FiltersState } from "@/features/search/filters/filtersState";
import type { MoneyV2 } from "./money";

type CartAnimationPayload = { variantImageUrl?: string; disableAnimation?: boolean };
type FavoritePayload = CartAnimationPayload & { variantId: string };

/**
 * Every event that features tell each other of, with its payload. "unknown" stands where only the producer
 * knows what it sends, or sends nothing.
 */
export interface EventPayloads {
  // App shell and sign-in
  user_registered: unknown;
  global_error: { text: string; details?: string };
  /** How code below the analytics room reports an event. */
  analytics_event: AppEvent;
  authentication_response_received: Record<string, unknown>;
  navigation_state_change: unknown;
  // Push and notifications
  push_notification_received: unknown;
  push_notification_state_updated: unknown;
  order_notification_received: { orderId: string };
  installments_order_notification_received: { orderId?: string; payOrderId?: string };
  carbon_offset_notification_received: { orderId: string };
  tracker_notification_received: unknown;
  searching_orders_notification_received: unknown;
  stale_notifications: { category: string };
  // Orders and tracking
  order_marked_as_delivered: { orderId: string; rezeId?: string };
  order_marked_as_delivered_undo: { orderId: string; rezeId?: string };
  order_deleted: { orderId: string; rezeId?: string };
  order_archived: { orderId: string; rezeId?: string };
  order_unarchived: { orderId: string; rezeId?: string };
  order_management_refetch: { orderId: string };
  tracker_created: unknown;
  tracker_added: unknown;
  tracker_deleted: { trackerId: string; rezeId?: string };
  tracker_archived: unknown;
  tracker_unarchived: unknown;
  tracker_marked_as_delivered: unknown;
  tracker_marked_as_delivered_undo: unknown;
  loading_order_loaded: { order: OrderInListFragment };
  buyer_token_processed: { orderId: string };
  orders_tab_opened: unknown;
  refetch_buy_again_products: unknown;
  refetch_upcoming_payments_card: unknown;
  finished_rating_app: unknown;
  // Accounts and mail import
  account_added: { id: string };
  outlook_account_added: { id: string };
  account_removed: { id: string };
  account_reconnected: { id: string };
  account_verified: unknown;
  account_automated: unknown;
  account_automated_with_gmail: unknown;
  account_automated_with_outlook: unknown;
  account_automated_with_tovo: unknown;
  email_verified: unknown;
  // Deep links
  deep_link_to_home: unknown;
  deep_link_to_order_management: { orderId: string };
  deep_link_to_delivery: { deliveryId: string };
  deep_link_to_tracker_details: { trackerId: string };
  // Cart and checkout
  adding_to_cart: CartAnimationPayload;
  added_to_cart: CartAnimationPayload;
  removed_from_cart: unknown;
  buy_again_add_to_cart_failed: unknown;
  buy_buttons_add_to_cart_failed: unknown;
  checkout_exited: unknown;
  buy_now_checkout_abandoned: unknown;
  checkout_successful: unknown;
  order_confirmed: { orderId: string; corvaneOrderId?: string; brokerId?: string; discountCode?: string };
  storefront_webview_checkout_completed: unknown;
  storefront_webview_order_confirmed: unknown;
  storefront_webview_closed: unknown;
  // Wallet
  pay_phone_number_confirmed: unknown;
  pay_phone_number_removed: unknown;
  pay_address_added: unknown;
  pay_address_updated: unknown;
  pay_address_deleted: unknown;
  pay_preferred_address_updated: unknown;
  pay_payment_card_updated: unknown;
  preferred_address_changed: unknown;
  // Rewards and promises
  tovo_cash_campaign_claim_start: unknown;
  tovo_cash_campaign_claim_failure: { handle: string; voucherCode?: string; canRetry?: boolean };
  tovo_cash_campaign_claimed: {
    handle: string;
    voucherCode?: string;
    claimedAmount?: MoneyV2;
    newBalance?: MoneyV2;
  };
  tovo_cash_collected: unknown;
  promotions_claim_start: unknown;
  promotions_claim_end: { success: boolean; promotionId?: string; award?: MoneyV2 };
  branded_promise_claimed: { orderId: string };
  // Favourites and lists
  favorite_added_optimistic: FavoritePayload;
  favorite_added: FavoritePayload & { productListItemId?: string };
  favorite_added_error: { variantId: string };
  favorite_removed: unknown;
  leave_product_list: { userPublicId?: string; listId: string; publicListId?: string };
  product_list_sheet_dismissed: unknown;
  collection_created_from_prompt: {
    imageUrl?: string;
    productListName?: string;
    listId: string;
    publicId?: string;
  };
  // Products, stores and feed
  selected_variant_change: unknown;
  product_page_viewed: { rezeId: string };
  product_drop_access_granted: unknown;
  product_drop_countdown_end: unknown;
  recently_viewed_product_removed: unknown;
  reze_follow_change: { rezeId: string; action: "follow" | "unfollow"; rezeImage?: string };
  reze_follow_was_changed: { rezeId: string; action: "follow" | "unfollow"; rezeImage?: string };
  following_feed_viewed: unknown;
  store_viewed: { id: string };
  reze_recent_searches_changed: unknown;
  feed_dev_server_action: unknown;
  /** Instead of being shared: this device has nothing to share with. */
  link_copied: unknown;
  // Minis
  mini_app_focused: unknown;
  mini_app_blurred: unknown;
  mini_app_closed: unknown;
  minis_refetch_extension_data: { target: string };
  web_input_focused: { inputYPosition: number };
  web_input_blurred: unknown;
  // Shopping agent
  agent_chat_message: { message: string; messageContextItems?: unknown[] };
  agent_search_query_update: { query: string; autoCorrect?: FiltersState["autoCorrect"] };
  refetch_threads: unknown;
}

export type EventId = keyof EventPayloads;
