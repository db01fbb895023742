import { useApolloClient } from "@apollo/client/react";
import { CheckoutStatus } from "@app/schema";
import { StackActions } from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { transformCartToCheckoutProducts } from "@/analytics/buyerEvents/purchases";
import { produceEventBusEvent } from "@/core/eventBus";
import { FeatureFlag } from "@/core/flags/ids";
import { useFeatureFlag } from "@/core/flags/useFeatureFlag";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { emptyPaidCart } from "@/features/cart/data/cartList";
import type { OrderConfirmationParams } from "@/features/orders/confirmation/OrderConfirmationScreen";
import { usePaidOrder } from "@/features/orders/confirmation/usePaidOrder";
import { useRezeOffers } from "@/features/store/offers/useRezeOffers";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useToast } from "@/shared/components/toast/useToast";
import { useCarts } from "@/shop/cart/carts";
import type { CheckoutParams } from "@/shop/checkout/checkoutTarget";
import { useCheckoutReporting } from "@/shop/checkout/useCheckoutReporting";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";

interface Completion {
  /** Absent where the order can be found by its cart. */
  corvaneOrderId?: string;
}

/** Leads on from a paid checkout, once: the order is announced, and its confirmation opens. */
export function useFinishCheckout({ checkout, brokerId, rezeName, referrer, ...sale }: CheckoutParams) {
  const [completion, setCompletion] = useState<Completion>();
  const isFinished = useRef(false);
  const client = useApolloClient();
  const navigation = useTovoNavigation();
  const { showInfo } = useToast();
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
  // What was bought at once in a mini has no confirmation: the mini hears of the order, and goes on by itself.
  const isLeftToMini = isRenderedInMini && !cartId;
  const waitsForOrder = !staysOnPage && !(isImmediate && cartId);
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
        produceEventBusEvent("order_confirmed", { brokerId, orderId: "" });
        return;
      }
      if (order || isLeftToMini) {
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
          corvaneId: sale.corvaneId,
          checkoutType: referrer,
          products: sale.products ?? transformCartToCheckoutProducts(cart?.id === cartId ? cart : undefined),
        });
      }
      if (isLeftToMini) {
        showInfo(t("Checkout.OrderConfirmation.Header.Title"));
        return navigation.pop();
      }
      const params: OrderConfirmationParams = {
        checkout,
        brokerId,
        rezeName,
        orderId: order?.id,
        corvaneOrderId: completion?.corvaneOrderId,
        discountCode,
        pageValue: checkout.id,
      };
      // Back from it is the mini.
      if (isRenderedInMini)
        navigation.getParent()?.dispatch(StackActions.replace("OrderConfirmation", params));
      else navigation.navigate("App", { screen: "Orders", params: { screen: "OrderConfirmation", params } });
    },
  }));

  const canFinish = !!completion && (!waitsForOrder || !!order || hasFailed);
  useEffect(() => {
    if (canFinish) send.finish();
  }, [canFinish, send]);

  return { isCompleted: !!completion, staysOnPage, setCompletion, finish: send.finish };
}
