import { Platform } from "react-native";
import { useActions } from "@/core/state/hooks";
import { increment } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { adAnalytics, type Item } from "@/platform/adAnalytics";
import { useEventTrackingEnabled } from "../consent";

interface Money {
  amount?: string | null;
  currencyCode?: string | null;
}

export interface AdEvent {
  eventName: "AddToCart" | "BeginCheckout" | "ViewItem" | "Purchase";
  price?: Money | null;
  items: Item[];
  /** What a purchase was worth, when that is not its price. */
  conversionValue?: Money | null;
  transactionId?: string;
}

const withoutAbsentFields = (item: Item) =>
  Object.fromEntries(
    Object.entries(item).filter(([, value]) => value !== undefined && value !== null),
  ) as Item;

function logToPlatform({ eventName, price, items, conversionValue, transactionId }: AdEvent) {
  const money = (eventName === "Purchase" && conversionValue) || price;
  const event = {
    currency: money?.currencyCode || "USD",
    value: Number.parseFloat(money?.amount ?? "") || 0,
    items: items.map(withoutAbsentFields),
  };
  switch (eventName) {
    case "AddToCart":
      return adAnalytics.logAddToCart(event);
    case "BeginCheckout":
      return adAnalytics.logBeginCheckout(event);
    case "ViewItem":
      return adAnalytics.logViewItem(event);
    case "Purchase":
      return adAnalytics.logPurchase({ ...event, transaction_id: transactionId });
  }
}

/** Sends commerce events to the ad platform, as far as the user's consent goes. */
export function useFirebaseAnalytics() {
  const isEnabled = useEventTrackingEnabled();
  const { send } = useActions(() => ({
    async trackEvent(event: AdEvent) {
      if (!isEnabled) return;
      await logToPlatform(event);
      increment(AcceptedMetric.FirebaseEventFire, {
        event_name: event.eventName,
        os: Platform.OS,
        conversionValue: Boolean(event.conversionValue),
      });
    },
  }));
  return send;
}
