/** What has led to a screen, when it wasn't another one. */
export const NavigationSourceType = {
  Notification: "notification",
  InstallmentsNotification: "installments_notification",
  CarbonNotification: "carbon_notification",
  ProductReviewCollectNotification: "product_review_collect_notification",
} as const;
export type NavigationSourceType = (typeof NavigationSourceType)[keyof typeof NavigationSourceType];

/** What a push tells of an order. */
export const OrderNotificationType = {
  OrderShipped: "OrderShipped",
  OrderReadyForPickup: "OrderReadyForPickup",
  OrderPickedUp: "OrderPickedUp",
  OrderAdded: "OrderAdded",
  OrderRefunded: "OrderRefunded",
} as const;
export type OrderNotificationType = (typeof OrderNotificationType)[keyof typeof OrderNotificationType];

export interface NavigationSource {
  type: NavigationSourceType;
  notificationType?: OrderNotificationType;
  notificationId?: string;
}
