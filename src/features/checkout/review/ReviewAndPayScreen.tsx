import { useEffect, useState } from "react";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { useQuillet } from "@/analytics/useQuillet";
import { CheckoutEventValue, EntityType, InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { safeParseInt } from "@/core/lib/integers";
import { useActions, useConst } from "@/core/state/hooks";
import { useKeepShoppingUpsellSheet } from "@/features/cart/upsell/useKeepShoppingUpsellSheet";
import { useCheckoutScreenLeftButton } from "@/features/checkout/onboarding/useCheckoutScreenLeftButton";
import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { type WebPageStatus, webPageMeasures } from "@/observability/screens/renderPass";
import type { PageMessage } from "@/platform/webPage/LivePage";
import { useShownHost } from "@/platform/webPage/useShownHost";
import { useAlert } from "@/shared/components/alert/useAlert";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { Header } from "@/shared/components/header/Header";
import { useDismissAllModals } from "@/shared/components/modal/useModal";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { useCarts } from "@/shop/cart/carts";
import type { CheckoutParams } from "@/shop/checkout/checkoutTarget";
import { useCheckoutReporting } from "@/shop/checkout/useCheckoutReporting";
import { type CheckoutMessage, parseCheckoutPostMessageData } from "@/shop/storefront/checkoutMessages";
import { createSource } from "./createSource";
import { ReviewAndPayView } from "./ReviewAndPayView";
import { useCheckoutUiMessage } from "./useCheckoutUiMessage";
import { useFinishCheckout } from "./useFinishCheckout";

interface Props {
  route: { params: CheckoutParams };
}

/** The last step of a checkout, on a page of the checkout's own that takes the payment. */
export function ReviewAndPayScreen({ route: { params } }: Props) {
  const { brokerId, corvaneId, checkout, referrer, isUnknownPage } = params;
  const { host, onAddressChange } = useShownHost(checkout.url);
  const [attempt, setAttempt] = useState(0);
  const source = useConst(() => createSource(checkout));
  const [status, setStatus] = useState<WebPageStatus>(source ? "loading" : "error");
  const [isPaying, setPaying] = useState(false);
  const { isCompleted, staysOnPage, setCompletion, finish } = useFinishCheckout(params);
  const { modalOverlay, processUiMessage } = useCheckoutUiMessage();
  const { showAlert } = useAlert();
  const dismissAllModals = useDismissAllModals();
  const { reportEvent, page } = useQuillet();
  const { pageViewUuid } = usePageViewUuid();
  const { reportCheckoutEvent } = useCheckoutReporting();
  const { preferredAddress } = useUserPayAddresses();
  const { cartForStore } = useCarts();
  const showUpsell = useKeepShoppingUpsellSheet();

  const { send } = useActions(() => ({
    hear(event: PageMessage) {
      const message = parseCheckoutPostMessageData(event);
      // The bank's own page has ended; the checkout's tells what came of it.
      if (!message || message.type === "3ds_completed") return;
      if (message.checkout_in_progress !== undefined) send.payingChanged(message.checkout_in_progress);
      if (message.checkout_completed) setCompletion({ corvaneOrderId: message.corvane_order_id });
      else if (message.checkout_completed === false) {
        setCompletion(undefined);
        setPaying(false);
      }
      if (message.checkout_ui) processUiMessage(message.checkout_ui);
      if (message.keep_shopping) send.keepShopping();
      send.reportProblems(message);
    },

    payingChanged(isSubmitted: boolean) {
      setPaying(isSubmitted);
      reportEvent({
        type: "entity_interaction",
        brokerId: safeParseInt(brokerId),
        pageType: PageType.ReviewAndPay,
        pageViewUuid,
        entityId: checkout.id,
        entityType: EntityType.Checkout,
        interactionType: InteractionType.CheckoutNextButtonClicked,
      });
    },

    reportProblems({ no_delivery_strategy_available, out_of_stock_at_origin }: CheckoutMessage) {
      const problems = [
        no_delivery_strategy_available && CheckoutEventValue.no_delivery_strategy_available_error,
        out_of_stock_at_origin && CheckoutEventValue.out_of_stock_at_origin_error,
      ];
      for (const eventValue of problems) {
        if (!eventValue) continue;
        const { country, zoneCode, city } = preferredAddress?.address ?? {};
        reportCheckoutEvent({
          eventType: "in_progress",
          eventValue,
          checkoutId: checkout.id,
          brokerId,
          corvaneId,
          checkoutType: referrer,
          referralType: page.getReferralPageType(),
          referralValue: page.getReferralPageValue(),
          shippingAddressCountry: country,
          shippingAddressProvince: zoneCode,
          shippingAddressCity: city,
        });
      }
    },

    keepShopping() {
      const cart = cartForStore(brokerId);
      const isOpen = !isCompleted && !isPaying;
      // Another checkout over this one would leave both to be paid.
      leftButton.onPress();
      if (isOpen && cart?.recommendations?.length) showUpsell(cart);
    },

    leave(exit: () => void) {
      if (isCompleted) return staysOnPage ? exit() : finish();
      if (!isPaying) return exit();
      showAlert({
        title: t("Checkout.ReviewAndPay.Leave.Title"),
        message: t("Checkout.ReviewAndPay.Leave.Message"),
        positiveText: t("Checkout.ReviewAndPay.Leave.Stay"),
        negativeText: t("Checkout.ReviewAndPay.Leave.Leave"),
        onNegative: exit,
      });
    },

    loaded() {
      if (status !== "loading") return;
      setStatus("ready");
      // Nothing is being paid on a page that has just come, also after one that broke down over it.
      setPaying(false);
    },

    /** A page that was paid says so again when it is opened anew. */
    retry() {
      setStatus("loading");
      setAttempt((last) => last + 1);
    },
  }));
  const leftButton = useCheckoutScreenLeftButton({
    backBehavior: "dismiss",
    pageType: PageType.ReviewAndPay,
    brokerId,
    checkout,
    // What is paid for was not given up.
    referrer: isCompleted ? undefined : referrer,
    onPress: send.leave,
  });

  const asksFirst = isPaying && !isCompleted;
  // A question that is still open when the payment has ended has no answer any more.
  useEffect(() => (asksFirst ? dismissAllModals : undefined), [asksFirst, dismissAllModals]);

  return (
    <BaseLayout
      screenName={PageType.ReviewAndPay}
      renderAfterInteraction={false}
      performanceMeasureProps={webPageMeasures[status]}
    >
      <Box>
        <Header
          // The end of a host's name says whose the page is.
          title={isUnknownPage ? host : t("Checkout.ReviewAndPay.Title")}
          ellipsizeMode={isUnknownPage ? "head" : undefined}
          left={[leftButton]}
          backgroundColor="bg-fill"
        />
        {modalOverlay}
      </Box>
      {status === "error" ? (
        <QueryErrorView refetch={source && send.retry} />
      ) : (
        <Box flex={1}>
          {source && (
            <ReviewAndPayView
              key={attempt}
              source={source}
              onMessage={send.hear}
              onAddressChange={onAddressChange}
              onLoad={send.loaded}
              onHttpError={() => setStatus("error")}
              onError={() => setStatus("error")}
            />
          )}
          {status === "loading" && (
            <Box position="absolute" top={0} right={0} bottom={0} left={0} backgroundColor="bg-fill">
              <FullscreenSpinner />
            </Box>
          )}
        </Box>
      )}
    </BaseLayout>
  );
}
