import { CheckoutMethodSupported } from "@app/schema";
import { useState } from "react";
import { useFirebaseAnalytics } from "@/analytics/ads/useFirebaseAnalytics";
import { useRawCustomerEventTracking } from "@/analytics/rawEvents/useRawCustomerEventTracking";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { safeParseInt } from "@/core/lib/integers";
import { parseValue } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import { warningTexts } from "@/features/cart/data/warningTexts";
import { useProductDetails } from "@/features/product/context";
import { useProductDetailsReportingProvider } from "@/features/product/reports/reportingContext";
import { ERROR_DEVICE_ATTESTATION_INVALID } from "@/network/attestation/attestationLink";
import { timeStats } from "@/observability/metrics";
import { randomUUID } from "@/platform/random";
import { useAlert } from "@/shared/components/alert/useAlert";
import { LONG_TOAST_DURATION } from "@/shared/components/toast/timing";
import { useToast } from "@/shared/components/toast/useToast";
import { useCarts } from "@/shop/cart/carts";
import { LocalizableError } from "@/shop/cart/LocalizableError";
import { CheckoutError } from "@/shop/checkout/CheckoutError";
import { useCheckoutMethod } from "@/shop/checkout/useCheckoutMethod";
import { useCheckoutReporting } from "@/shop/checkout/useCheckoutReporting";
import { isCheckoutUnderWay, useStartCheckout } from "@/shop/checkout/useStartCheckout";

const TIMER = "BuyNowProcessTime";

interface Options {
  /** The chosen subscription. */
  sellingPlanId?: string;
}

interface PressOptions {
  referrerSection?: string;
}

/** What the page's buttons do with the product as it is chosen. */
export function useBuyButtonHandlers({ sellingPlanId }: Options = {}) {
  const details = useProductDetails();
  const reporter = useProductDetailsReportingProvider();
  const { addToCartWithCartResponse } = useCarts();
  const { startWithLineItems } = useStartCheckout();
  const { reportCheckoutCreated } = useCheckoutReporting();
  const { trackEvent } = useFirebaseAnalytics();
  const { rawCustomerEventTrack } = useRawCustomerEventTracking();
  const page = useCurrentPageData();
  const toast = useToast();
  const { showAlert } = useAlert();
  const product = details.product.value;
  const method = useCheckoutMethod({ productId: product?.id, brokerId: product?.reze?.id });
  const [addToCartLoading, setAddToCartLoading] = useState(false);
  const [buyNowLoading, setBuyNowLoading] = useState(false);

  /** The purchase in the words of those who hear of it. */
  const purchase = () => {
    const variant = details.selectedVariant.peek();
    const reze = product?.reze;
    if (!product || !variant || !reze) return undefined;
    const quantity = details.quantity.peek();
    const amount = parseValue(variant.price?.amount ?? "0");
    const currency = variant.price?.currencyCode ?? "";
    const { discountCode, attribution } = details.route.peek().params ?? {};
    const entry = { variant_price: amount, variant_title: variant.title, quantity, currency };
    return {
      variant,
      reze,
      quantity,
      price: variant.price ?? { amount: "0", currencyCode: currency },
      discountCodes: discountCode ? [discountCode] : undefined,
      line: {
        variantId: variant.id,
        quantity,
        attribution,
        attributes: details.lineItemAttributes.peek(),
        sellingPlanId,
      },
      adEvent: {
        price: variant.price,
        items: [
          {
            item_id: product.id,
            item_name: product.title ?? "",
            item_variant: variant.id,
            price: amount,
            quantity,
          },
        ],
      },
      checkoutProduct: {
        productId: safeParseInt(product.id),
        productVariantId: extractIdFromGID(variant.id),
        variantPrice: amount,
        quantity,
        currency,
      },
      rawEvent: {
        corvaneRezeId: reze.corvaneId,
        rezeId: reze.id,
        products: [{ product_id: safeParseInt(product.id), product_title: product.title, ...entry }],
        totalPrice: amount * quantity,
        currency,
        tovoCashCampaignValue: reze.tovoCashCampaignValue,
      },
    };
  };

  const { send } = useActions(() => ({
    /** Rejects with what stopped it. */
    async handleAddToCart({ referrerSection }: PressOptions = {}) {
      const bought = purchase();
      if (!bought) return undefined;
      const { variant, reze, quantity, price, discountCodes, line, adEvent, rawEvent } = bought;
      setAddToCartLoading(true);
      reporter.addToCartTapped({ pageType: page.getPageType(), quantity, referrerSection, sellingPlanId });
      void trackEvent({ eventName: "AddToCart", ...adEvent });
      let cartId: string | undefined;
      try {
        const cart = await addToCartWithCartResponse({
          ...line,
          brokerId: reze.id,
          variantImageUrl: variant.variantImage?.image?.url,
          discountCodes,
        });
        cartId = cart?.id;
        reporter.cartLineItemUpdate({ price, cartId, quantity, variantId: variant.id, sellingPlanId });
        const added = cart?.lines.find(({ productVariant }) => productVariant.id === variant.id);
        const warnings = new Set([...(cart?.warnings ?? []), ...warningTexts(added?.warnings)]);
        // In one toast: a second one would take the place of the first.
        if (warnings.size)
          toast.showFeedback({ text: [...warnings].join("\n"), duration: LONG_TOAST_DURATION });
        return cart;
      } finally {
        setAddToCartLoading(false);
        const eventName = "product_added_to_cart";
        void rawCustomerEventTrack({
          ...rawEvent,
          eventId: randomUUID(),
          eventName,
          eventType: eventName,
          cartToken: cartId,
        });
      }
    },

    async handleBuyNow({ referrerSection }: PressOptions = {}) {
      const bought = purchase();
      // Wherever the first was begun, no second one opens: then nobody may hear of one either.
      if (!bought || isCheckoutUnderWay(bought.reze.id)) return;
      const { reze, quantity, discountCodes, line, adEvent, checkoutProduct, rawEvent } = bought;
      const sale = { corvaneId: reze.corvaneId, products: [checkoutProduct] };
      const pageType = page.getPageType();
      let cartToken: string | undefined;
      setBuyNowLoading(true);
      reporter.buyNowButtonTapped(quantity);
      void trackEvent({ eventName: "AddToCart", ...adEvent });
      void trackEvent({ eventName: "BeginCheckout", ...adEvent });
      timeStats.startRecording(TIMER);
      try {
        await startWithLineItems({
          rezeId: reze.id,
          rezeName: reze.name,
          ...sale,
          referrer: "buy_now",
          lineItems: [line],
          discountCodes,
          method: method.peek()?.checkoutMethod,
          onCreated(checkout, known) {
            cartToken = checkout.cartId ?? undefined;
            reportCheckoutCreated({
              checkout,
              method: known,
              brokerId: reze.id,
              checkoutType: "buy_now",
              ...sale,
            });
            const { id: checkoutId, isTovoPay: withTovoPay } = checkout;
            reporter.buyNowButtonCheckout({
              pageType,
              checkoutId,
              withTovoPay,
              referrerSection,
              sellingPlanId,
            });
            timeStats.reportRecording(TIMER, { pageType, status: "success" });
          },
        });
      } catch (error) {
        const isRefusal = error instanceof CheckoutError;
        timeStats.reportRecording(TIMER, {
          pageType,
          status: isRefusal ? "expected_failure" : "failure",
          reason: isRefusal ? error.code : String((error as Error).message),
        });
        send.tellFailure(error);
      } finally {
        setBuyNowLoading(false);
        for (const eventName of ["product_added_to_cart", "checkout_started"]) {
          void rawCustomerEventTrack({
            ...rawEvent,
            eventId: randomUUID(),
            eventName,
            eventType: eventName,
            cartToken,
          });
        }
      }
    },

    tellFailure(error: unknown) {
      if (error instanceof CheckoutError && error.code === ERROR_DEVICE_ATTESTATION_INVALID) return;
      if (error instanceof LocalizableError) {
        toast.showError({ ...error.toast, duration: LONG_TOAST_DURATION });
        return;
      }
      showAlert({
        title: t("Products.BuyButton.BuyNowErrorAlert.Title"),
        message: t("Products.BuyButton.BuyNowErrorAlert.Message"),
        positiveText: t("Products.BuyButton.BuyNowErrorAlert.ButtonLabel"),
      });
    },
  }));
  const { handleAddToCart, handleBuyNow } = send;
  return {
    handleAddToCart,
    handleBuyNow,
    addToCartLoading,
    buyNowLoading,
    /** The checkout is on the store's own page. */
    isSoldOnWeb: method.value?.checkoutMethod?.name === CheckoutMethodSupported.web,
  };
}
