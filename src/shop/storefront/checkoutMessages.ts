import type { PageMessage } from "@/platform/webPage/LivePage";
import { getFormattedMessageData } from "./pageMessages";

/** What a checkout's page tells the app. All members are optional, and several can come at once. */
export interface CheckoutMessage {
  /** Whether the payment is being submitted. */
  checkout_in_progress?: boolean;
  /** False takes an earlier completion back. */
  checkout_completed?: boolean;
  /** Of the order, for checkouts that came from no cart. */
  corvane_order_id?: string;
  /** The page opens or closes a modal of its own, within so many milliseconds. */
  checkout_ui?: { type?: string; payload?: { duration?: number } };
  keep_shopping?: boolean;
  no_delivery_strategy_available?: boolean;
  out_of_stock_at_origin?: boolean;
  type?: string;
}

const MEMBERS: readonly (keyof CheckoutMessage)[] = [
  "checkout_in_progress",
  "checkout_completed",
  "checkout_ui",
  "keep_shopping",
  "no_delivery_strategy_available",
  "out_of_stock_at_origin",
  "type",
];

/** Nothing for what other scripts of the page say. */
export function parseCheckoutPostMessageData({
  data,
}: Pick<PageMessage, "data">): CheckoutMessage | undefined {
  const message = getFormattedMessageData({ data });
  const isForUs = typeof message === "object" && message !== null && MEMBERS.some((name) => name in message);
  return isForUs ? message : undefined;
}
