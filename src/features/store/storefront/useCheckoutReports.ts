import { useEffect, useRef } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import type { PageMessage } from "@/platform/webPage/LivePage";
import { parseCheckoutPostMessageData } from "@/shop/storefront/checkoutMessages";

interface Options {
  /** The page that has opened the store's. */
  context: PageType;
  isPresented: boolean;
}

/** Tells the app what the shopper has bought on a store's page, and when they are back. Hears the page's messages. */
export function useCheckoutReports({ context, isPresented }: Options) {
  const hasBought = useRef(false);
  const { send } = useActions(() => ({
    hear(message: PageMessage) {
      const isCompleted = parseCheckoutPostMessageData(message)?.checkout_completed;
      if (typeof isCompleted !== "boolean" || isCompleted === hasBought.current) return;
      hasBought.current = isCompleted;
      if (isCompleted) produceEventBusEvent("storefront_webview_checkout_completed");
    },
    closed() {
      produceEventBusEvent("storefront_webview_closed");
      // The product page says so itself, with its toast.
      if (hasBought.current && context !== PageType.Product) {
        produceEventBusEvent("storefront_webview_order_confirmed");
      }
      hasBought.current = false;
    },
  }));
  // A page that was only loaded ahead has not been closed.
  useEffect(() => (isPresented ? send.closed : undefined), [isPresented, send]);
  return send.hear;
}
