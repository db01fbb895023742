import { addDebuggingEvent } from "@/core/eventLog";
import type { CommerceEvent, adAnalytics as phones } from "./index.ts";

export type { CommerceEvent, Item } from "./index.ts";

const show = (title: string) => async (event: CommerceEvent) =>
  addDebuggingEvent({ title: `Ad analytics: ${title}`, event: { ...event }, type: "logging" });

/** The browser has no such service: what would be sent is shown in the developer event log. */
export const adAnalytics: typeof phones = {
  setCollectionEnabled: async (isEnabled) =>
    addDebuggingEvent({ title: "Ad analytics: collection", event: { isEnabled }, type: "logging" }),
  setUserProperty: async (name, value) =>
    addDebuggingEvent({ title: "Ad analytics: user property", event: { [name]: value }, type: "logging" }),
  logAddToCart: show("add to cart"),
  logBeginCheckout: show("begin checkout"),
  logViewItem: show("view item"),
  logPurchase: show("purchase"),
  getAppInstanceId: async () => null,
};
