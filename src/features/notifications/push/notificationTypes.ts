/*
 * Sorts pushes into kinds by looking only at their payload and, for answers to purchases, the
 * pressed button. The kinds aren't exclusive: a push with an `order_id`, a `delivery_id` and no
 * `push_type` passes both the order and the delivery test. Whoever asks must therefore put the
 * narrower question first.
 */
import { OrderNotificationType } from "@/navigation/pageViews/navigationSource";
import type { FormattedNotification } from "./formattedNotification";

/** The values of `push_type` that the app knows, beside those of orders. */
const pushTypes = [
  "AbandonedCart",
  "AccountVerification",
  "Authentication",
  "BackInStock",
  "CarbonOffset",
  "Deeplink",
  "EscrowVerificationRequired",
  "PriceDrop",
  "ProductDropAccessGranted",
  "ProductDropLive",
  "ProductReviewCollect",
  "SearchingOrders",
  "TovoCashEarned",
] as const;
type PushType = (typeof pushTypes)[number];

/**
 * Compared with `section`, not with `push_type`.
 */
const installmentsEvents = [
  "installments_order_added",
  "installments_order_completed",
  "installments_payment_failed",
  "installments_payment_reminder",
  "installments_payment_success",
  "installments_payment_due",
];

type Test = (notification: FormattedNotification) => boolean;

/**
 * Takes only names from the list above, so a misspelt type doesn't compile.
 */
export const isPushType = ({ data }: FormattedNotification, type: PushType) => data.push_type === type;
const isOfType =
  (type: PushType): Test =>
  (notification) =>
    isPushType(notification, type);

export const isAbandonedCartNotification = isOfType("AbandonedCart");
export const isAuthenticationNotification = isOfType("Authentication");
export const isBackInStockNotification = isOfType("BackInStock");
export const isCarbonOffsetNotification = isOfType("CarbonOffset");
export const isDeeplinkNotification = isOfType("Deeplink");
export const isPriceDropNotification = isOfType("PriceDrop");
export const isProductDropAccessGrantedNotification = isOfType("ProductDropAccessGranted");
export const isProductDropLiveNotification = isOfType("ProductDropLive");
export const isProductReviewCollectNotification = isOfType("ProductReviewCollect");
export const isSearchingOrdersNotification = isOfType("SearchingOrders");
export const isTovoCashEarnedNotification = isOfType("TovoCashEarned");
export const isVerifyAccountNotification = isOfType("AccountVerification");

/**
 * An empty id still counts as a delivery; only a missing one doesn't.
 */
export const isDeliveryNotification: Test = ({ data }) => data.delivery_id !== undefined;

/**
 * Either id will do, as instalments may come without an order of the app. A missing section
 * becomes an empty text, which isn't in the list, so the test fails.
 */
export const isInstallmentsOrderNotification: Test = ({ data }) =>
  (data.order_id !== undefined || data.pay_order_id !== undefined) &&
  installmentsEvents.includes(data.section ?? "");

/**
 * Gives the enum's own value rather than the payload's text, or undefined when the type isn't one
 * of an order.
 */
export const getOrderNotificationType = ({ data }: FormattedNotification) =>
  Object.values(OrderNotificationType).find((type) => type === data.push_type);

/** News of an order that is younger than the app still leads to the order. */
export const isOrderNotification: Test = (notification) => {
  const { order_id, push_type } = notification.data;
  const isKnown = pushTypes.some((type) => type === push_type);
  // With `order_id` "7", the type "OrderLost" is unknown and so passes, while "CarbonOffset" is in
  // the list and doesn't. A push with an order but no type passes too.
  return getOrderNotificationType(notification) !== undefined || (Boolean(order_id) && !isKnown);
};

/** The user has approved or refused a purchase by a button on the push. */
export const isAuthenticationUserResponse: Test = (notification) =>
  isAuthenticationNotification(notification) && Boolean(notification.action);
