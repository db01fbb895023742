import { useApolloClient } from "@apollo/client/react";
import { CheckoutStatus } from "@app/schema";
import { useEffect, useRef, useState } from "react";
import { transformCartToCheckoutProducts } from "@/analytics/buyerEvents/purchases";
import { produceEventBusEvent } from "@/core/eventBus";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { useActions } from "@/core/state/hooks";
import { emptyPaidCart } from "@/features/cart/data/cartList";
import type { OrderConfirmationParams } from "@/features/orders/confirmation/OrderConfirmationScreen";
import { usePaidOrder } from "@/features/orders/confirmation/usePaidOrder";
import { useRezeOffers } from "@/features/store/offers/useRezeOffers";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useCarts } from "@/shop/cart/carts";
import type { CheckoutParams } from "@/shop/checkout/checkoutTarget";
import { useCheckoutReporting } from "@/shop/checkout/useCheckoutReporting";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

interface Completion {
  /** Absent where the order can be found by its cart. */
  corvaneOrderId?: string;
}

/** Leads on from a paid checkout, once: the order is announced, and its confirmation opens. */
export function useFinishCheckout({ checkout, brokerId, rezeName, referrer }: CheckoutParams) {
  const [completion, setCompletion] = useState<Completion>();
  const isFinished = useRef(false);
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { isRenderedInMini } = useMiniAppContext();
  const { cartForStore } = useCarts();
  const { reportCheckoutEvent } = useCheckoutReporting();
  const staysOnPage = useFeatureFlag(FeatureFlag.CheckoutWebConfirmation, { valueIfUninitialized: false });
  const isImmediate = useFeatureFlag(FeatureFlag.CheckoutImmediateConfirmation, {
    valueIfUninitialized: false,
  });
  const { postPurchaseOffer } = useRezeOffers(brokerId, {
    useDefaultErrorHandling: false,
    ignoreCheckoutEvents: true,
  });
  const discountCode = postPurchaseOffer?.discount?.code ?? undefined;
  const { cartId } = checkout;
  // A mini has no confirmation that would find the order.
  const waitsForOrder = !staysOnPage && !(isImmediate && cartId && !isRenderedInMini);
  const { order, hasFailed } = usePaidOrder({
    cartId,
    corvaneOrderId: completion?.corvaneOrderId,
    skip: !completion || !waitsForOrder,
  });

  const { send } = useActions(() => ({
    /** Without waiting any longer: the confirmation finds the order itself. */
    finish() {
      if (isFinished.current) return;
      isFinished.current = true;
      const cart = cartForStore(brokerId);
      if (cartId) emptyPaidCart(client.cache, cartId);
      if (staysOnPage) {
        produceEventBusEvent("order_confirmed", {
          brokerId,
          orderId: "",
          corvaneOrderId: completion?.corvaneOrderId,
        });
        return;
      }
      if (order || isRenderedInMini) {
        produceEventBusEvent("order_confirmed", {
          orderId: order?.id ?? "",
          corvaneOrderId: order?.corvaneOrderId ?? completion?.corvaneOrderId,
          brokerId,
          discountCode,
        });
      }
      if (order) {
        reportCheckoutEvent({
          eventType: CheckoutStatus.completed,
          checkoutId: checkout.id,
          orderId: order.id,
          corvaneOrderId: order.corvaneOrderId,
          brokerId,
          corvaneId: cart?.reze.corvaneId,
          checkoutType: referrer,
          products: transformCartToCheckoutProducts(cart?.id === cartId ? cart : undefined),
        });
      }
      // A mini hears of its order, and goes on by itself.
      if (isRenderedInMini) return navigation.pop();
      const params: OrderConfirmationParams = {
        checkout,
        brokerId,
        rezeName,
        orderId: order?.id,
        corvaneOrderId: completion?.corvaneOrderId,
        discountCode,
        pageValue: checkout.id,
      };
      navigation.navigate("App", { screen: "Orders", params: { screen: "OrderConfirmation", params } });
    },
  }));

  const canFinish = !!completion && (!waitsForOrder || !!order || hasFailed);
  useEffect(() => {
    if (canFinish) send.finish();
  }, [canFinish, send]);

  return { isCompleted: !!completion, staysOnPage, setCompletion, finish: send.finish };
}
