import { useSetAttribution } from "@/analytics/attribution/setAttribution";
import { bugsnag } from "@/core/crash/bugsnag";
import { sleep } from "@/core/lib/sleep";
import { useActions } from "@/core/state/hooks";
import { sharedSlot } from "@/core/state/sharedState";
import { attributionOfToken, organicAttribution } from "./attribution";
import { useCreateBuyerToken } from "./useCreateBuyerToken";
import { useLastOrder } from "./useLastOrder";
import { useTrackAnalyticsForOSPSession } from "./useTrackAnalyticsForOSPSession";

const buyerTokenOrderId = sharedSlot("buyerTokenOrderId", undefined);

interface Options {
  /** That the clipboard held. */
  buyerToken?: string | null;
  /** Lets it take at least `informDelay`, so that the user sees what the app is doing. */
  shouldShowInform?: boolean;
  /** Milliseconds. */
  informDelay?: number;
  /** Looks for a picture of the order where the token's answer has none. */
  queryLastOrder?: boolean;
  buyerTokenCallback?: () => void;
  organicCallback?: () => void;
}

/** What is known of the order that came in. */
export interface AttributionResult {
  orderId?: string;
  /** Given at the checkout. */
  email?: string;
  orderImageUrl?: string;
  rezeLogo?: string;
}

/** They are the connection's fault. */
const expectedErrors = ["Timeout exceeded", "Network request failed"];

/**
 * Gives the function that brings the order of a copied buyer token into the app, and tells the server how the user
 * came. It never fails.
 */
export function useSetAttributionFromClipboard() {
  const { setAttribution } = useSetAttribution();
  const { createBuyerToken } = useCreateBuyerToken();
  const { getLastOrder } = useLastOrder(true);
  const trackSession = useTrackAnalyticsForOSPSession();

  return useActions(() => ({
    async setAttributionFromClipboard(options: Options): Promise<AttributionResult> {
      const { buyerToken, shouldShowInform = false, informDelay = 0, queryLastOrder = false } = options;
      const result: AttributionResult = {};
      try {
        if (!buyerToken) {
          options.organicCallback?.();
          await setAttribution(organicAttribution);
          return result;
        }
        options.buyerTokenCallback?.();
        const processing = createBuyerToken(buyerToken);
        if (shouldShowInform) await Promise.allSettled([processing, sleep(informDelay)]);
        const response = await processing;
        trackSession(buyerToken);
        const order = response?.data?.corvaneBuyerTokenProcessor?.order;
        result.orderId = order?.id;
        result.email = order?.checkoutEmail ?? undefined;
        result.orderImageUrl = order?.lineItems?.nodes[0]?.image?.url ?? undefined;
        result.rezeLogo = order?.reze?.visualTheme?.logoImage?.url ?? undefined;
        const lastOrder = queryLastOrder ? await getLastOrder() : null;
        if (lastOrder?.imageUrl) result.orderImageUrl = lastOrder.imageUrl;
        buyerTokenOrderId.value = result.orderId;
        await setAttribution(attributionOfToken(buyerToken));
      } catch (error) {
        if (buyerToken) setAttribution(organicAttribution).catch(bugsnag.warn);
        report(error);
      }
      return result;
    },
  })).send.setAttributionFromClipboard;
}

function report(error: unknown) {
  const { error: code, message } = Object(error) as { error?: string; message?: string };
  const text = code || message || "Failed to set attribution from clipboard";
  if (!expectedErrors.includes(text)) bugsnag.warn(error instanceof Error ? error : new Error(text));
}
