import {
  getAnalytics,
  getAppInstanceId,
  type Item,
  logAddToCart,
  logBeginCheckout,
  logPurchase,
  logViewItem,
  setAnalyticsCollectionEnabled,
  setUserProperty,
} from "@react-native-firebase/analytics";

export type { Item };

export interface CommerceEvent {
  currency: string;
  value: number;
  items: Item[];
  transaction_id?: string;
}

/** The ad platform's analytics service. */
export const adAnalytics = {
  setCollectionEnabled: (isEnabled: boolean) => setAnalyticsCollectionEnabled(getAnalytics(), isEnabled),
  setUserProperty: (name: string, value: string) => setUserProperty(getAnalytics(), name, value),
  logAddToCart: (event: CommerceEvent) => logAddToCart(getAnalytics(), event),
  logBeginCheckout: (event: CommerceEvent) => logBeginCheckout(getAnalytics(), event),
  logViewItem: (event: CommerceEvent) => logViewItem(getAnalytics(), event),
  logPurchase: (event: CommerceEvent) => logPurchase(getAnalytics(), event),
  getAppInstanceId: () => getAppInstanceId(getAnalytics()),
};
