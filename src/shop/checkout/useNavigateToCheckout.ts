import { type CheckoutFlowSupported, CheckoutMethodSupported } from "@app/schema";
import { Platform } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useIsPayEscrowEligible } from "@/shop/pay/useIsPayEscrowEligible";
import { usePayAccountInfo } from "@/shop/pay/usePayAccountInfo";
import { useNavigateToStorefrontWebview } from "@/shop/storefront/useNavigateToStorefrontWebview";
import { type CheckoutParams, checkoutTargetNavigation, inflateCheckoutNavigation } from "./checkoutTarget";

export interface CheckoutHandOff extends Omit<CheckoutParams, "brokerId"> {
  flow?: CheckoutFlowSupported | null;
  rezeId: string;
  /** In place of the current screen. */
  useReplace?: boolean;
  /** The page that opens it, as a store's own page is told. Default: the checkout. */
  context?: PageType;
  checkoutMethod?: CheckoutMethodSupported | null;
}

/** Opens a checkout that the server has made: in the app, or on the store's own page. Rejects when it can't. */
export function useNavigateToCheckout() {
  const navigation = useTovoNavigation();
  const { isRenderedInMini } = useMiniAppContext();
  const { currentPaySaved, currentPhoneNumber } = usePayAccountInfo();
  const isPayEscrowEligible = useIsPayEscrowEligible();
  const openStorefront = useNavigateToStorefrontWebview();
  const openInAppLink = useOpenInAppLink({
    inAppBrowserOptions: { animated: true, modalEnabled: true, modalPresentationStyle: "fullScreen" },
  });

  const { send } = useActions(() => ({
    async navigateToCheckout({
      checkoutMethod,
      useReplace = false,
      context = PageType.Checkout,
      ...request
    }: CheckoutHandOff) {
      if (!checkoutMethod) throw new Error("Checkout method missing for broker");
      if (checkoutMethod === CheckoutMethodSupported.web) return send.openWebCheckout(request, context);
      if (checkoutMethod !== CheckoutMethodSupported.pay) {
        // Newer than the app. Whoever has pressed the button must hear of it.
        throw new Error(`No way into a checkout by ${checkoutMethod}`);
      }
      const { flow, rezeId, ...params } = request;
      const first = await send.firstScreen(flow, { ...params, brokerId: rezeId });
      const route = first.screen === "ReviewAndPay" ? first : { screen: "CheckoutOnboarding", params: first };
      // A mini's own modals hold a checkout too.
      if (isRenderedInMini) navigation.navigate("Checkout", route);
      else if (useReplace) navigation.replace("Checkout", route);
      else navigation.push("Checkout", route);
    },

    async firstScreen(flow: CheckoutHandOff["flow"], params: CheckoutParams) {
      const target = await checkoutTargetNavigation({
        flow,
        currentPaySaved,
        currentPhoneNumber,
        isPayEscrowEligible: isPayEscrowEligible.peek(),
      });
      if (!target) throw new Error(`No way into a checkout of the flow ${flow}`);
      if (!params.checkout.url) throw new Error("Checkout url missing");
      return inflateCheckoutNavigation(target, params);
    },

    openWebCheckout(
      { checkout: { id, url }, rezeName }: Pick<CheckoutHandOff, "checkout" | "rezeName">,
      context: PageType,
    ) {
      if (!url) throw new Error("Checkout url missing");
      if (Platform.OS === "ios") {
        // Nobody tells what was bought there: the carts are asked once the page has gone.
        void openInAppLink(url, () => produceEventBusEvent("storefront_webview_closed"));
        return;
      }
      openStorefront({
        uri: url,
        context,
        rezeName: rezeName ?? "",
        variant: { type: "checkout", id, isReferral: false },
        allowUriQueryParams: true,
        disablePayAuthentication: true,
      });
    },
  }));
  return { navigateToCheckout: send.navigateToCheckout };
}
