import { computed } from "@preact/signals-react";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType, type InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { safeParseInt } from "@/core/lib/integers";
import { useActions } from "@/core/state/hooks";
import { until } from "@/core/state/until";
import type { Cart } from "@/features/cart/data/cart";
import { useBlockingOverlay } from "@/shared/components/blocking-overlay/useBlockingOverlay";
import { LONG_TOAST_DURATION } from "@/shared/components/toast/timing";
import { useToast } from "@/shared/components/toast/useToast";
import { useCarts } from "@/shop/cart/carts";
import { LocalizableError } from "@/shop/cart/LocalizableError";
import { type CartReferrer, cartReferrers, isCheckoutUnderWay, useStartCheckout } from "./useStartCheckout";

interface Request {
  cart: Cart;
  referrer?: CartReferrer;
}

/** Goes on from a cart to its payment, and tells the user when that fails. */
export function useContinueToCheckout() {
  const { startWithCart } = useStartCheckout();
  const { cartForStore, setBrokerLoading, refetch } = useCarts();
  const { showBlockingOverlay, hideBlockingOverlay } = useBlockingOverlay();
  const { reportEvent, page } = useQuillet();
  const toast = useToast();

  const { send } = useActions(() => ({
    async continueToCheckout({ cart, referrer = cartReferrers.cart }: Request) {
      const { reze } = cart;
      if (isCheckoutUnderWay(reze.id)) return;
      // By the end of it the checkout is the current one.
      const pageType = page.getPageType();
      const pageViewUuid = page.getPageViewUuid();
      const report = (interactionType: InteractionType, interactionValue: string) =>
        reportEvent({
          type: "entity_interaction",
          brokerId: safeParseInt(reze.id),
          pageType,
          entityId: cart.id,
          entityType: EntityType.Cart,
          pageViewUuid,
          interactionType,
          interactionValue,
        });
      const isUpsell = referrer === cartReferrers.upsell;
      // Among the carts the button that was pressed shows one.
      const isShown = referrer === cartReferrers.cart && pageType === PageType.CartList;
      showBlockingOverlay({ loadingSpinner: !isShown });
      // What is on its way into the cart is paid as well.
      await until(
        computed(() => cartForStore(reze.id)?.loading),
        (isBusy) => !isBusy,
      );
      setBrokerLoading(reze.id, true);
      try {
        const checkout = await startWithCart(cart, referrer);
        if (checkout) report(isUpsell ? cartReferrers.upsell : cartReferrers.cart, checkout.id);
      } catch (error) {
        report(cartReferrers.cart, "failed_to_checkout");
        if (error instanceof LocalizableError) {
          toast.showError({ ...error.toast, duration: LONG_TOAST_DURATION });
          // The cart shows what has sold out meanwhile.
          void refetch();
        } else toast.showErrorWithNetworkCheck();
      } finally {
        hideBlockingOverlay();
        setBrokerLoading(reze.id, false);
      }
    },
  }));
  return send;
}
