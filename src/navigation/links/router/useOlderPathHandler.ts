/*
 * Opens older paths that have no named route of their own. A keyword is looked up in a table of
 * plain screens first; the rest go through a switch that starts sign-ins, account connections,
 * carts, stores or orders. Keywords that neither knows lead home. The router ignores the returned
 * value, and turns a rejection into a breadcrumb.
 */
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { useCurrentPageData } from "@/core/currentPage/context";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { useHasAccessToStaffScreen } from "@/core/flags/useHasAccessToStaffScreen";
import { decodePathPart, parseUrl, queryText } from "@/core/url";
import { useAppState } from "@/navigation/underCart/appState";
import { type ScreenName, useTovoNavigation } from "@/navigation/useTovoNavigation";
import { log } from "@/observability/metrics";
import { openInTab, withWayIn } from "../definitions/openScreen";
import { useHomeNavigationHandler } from "../home";
import { linkFeatures } from "../linkFeatures";
import { useOspUniversalLinkHandler } from "./useBuyerTokens";

/** Older paths that only open a screen, above whatever the current tab shows. */
const screens: Record<string, ScreenName> = {
  "u/upcoming-payments": "UpcomingPayments",
  "pay/external/affirm/purchases": "UpcomingPayments",
  add_delivery: "AddDelivery",
  "my-shops": "Home.Following",
  merchant_discovery_recommendations: "FeaturedMerchants",
  sign_in: "Account.Home",
  pay_settings: "PaySettings",
  "my-voucher": "TovoCash.Activity",
  notification_settings: "Notifications.Settings",
  carbon: "CarbonDetails",
};

/** Opens the older paths of the table: the first group of the match is the keyword, the second its parameter. */
export function useOlderPathHandler() {
  // All hooks are called up front, whatever the link turns out to be, because React needs the same
  // hooks in the same order on every render.
  const navigation = useTovoNavigation();
  const currentPage = useCurrentPageData();
  const { openUnderCart } = useAppState();
  const { navigateToHome } = useHomeNavigationHandler();
  const hasAccessToStaffScreen = useHasAccessToStaffScreen();
  const openBuyerToken = useOspUniversalLinkHandler();
  const refetchCarts = linkFeatures.useRefetchCarts();
  const safeAddGmailAccount = linkFeatures.useSafeAddGmailAccount();
  const addOutlookAccount = linkFeatures.useAddOutlookAccount();
  const sendPhoneVerificationCode = linkFeatures.useSendPhoneVerificationCode();
  const { navigateToStore } = linkFeatures.useNavigateToStore();
  const { navigateAutoImportOrders } = linkFeatures.useNavigateAutoImportOrders();

  // Without an id there is no order to show, so the user goes home and no event is produced.
  function openOrder(orderId: string | undefined, pageValue: string | undefined) {
    if (!orderId) return navigateToHome();
    produceEventBusEvent("deep_link_to_order_management", { orderId });
    const referral = { pageType: PageType.DeepLinkUrl, pageValue };
    // With initial: false the first screen of the Orders tab lies beneath the order, so going back
    // leads to the list and not out of the tab.
    const params = { screen: "OrderManagement", params: { orderId, referral }, initial: false };
    navigation.navigate("App", { screen: "Orders", params });
  }

  // A keyword group that took no part in the match becomes "", which ends in the default case. The
  // parameter may be undefined, so the cases that need text supply their own fallback.
  return async (
    [, keyword = "", parameter]: RegExpMatchArray,
    url: string,
    fromDeeplink: boolean,
  ): Promise<unknown> => {
    // Builds just the part of a handler's context given here, with currentPage as its only hook.
    // If openInTab comes to need more, it has to be added in this place.
    const open = (screen: ScreenName, params?: object) =>
      openInTab({ navigation, hooks: { currentPage }, fromDeeplink }, screen, params);
    const { query } = parseUrl(url);
    const referral = queryText(query, "referral");
    const screen = screens[keyword];
    // Returns before the switch, so a case added below for a keyword of the table would never run.
    if (screen) return open(screen);

    switch (keyword) {
      case "order":
        return openOrder(parameter, referral);
      case "orders_list":
      case "deliveries":
        return navigation.navigate("App", {
          screen: "Orders",
          params: { screen: "Orders.Index", initial: false },
        });
      // The id ends up in the log only; the user lands on the home screen.
      case "tracker":
        log("Attemped to navigate to tracker details using tracker ID in useTrackerLinkHandler", {
          trackerId: parameter,
          referral,
          pageType: PageType.DeepLinkUrl,
        });
        return navigateToHome();
      case "store":
        return navigateToStore({ source: PageType.DeepLinkUrl, params: { rezeId: parameter ?? "" } });
      case "carts":
      case "bag":
        // Not awaited, so the cart opens at once and does not wait for the network. The App screen
        // is brought up before the cart is opened over it.
        safeFireAndForget(refetchCarts);
        navigation.navigate("App");
        return openUnderCart(withWayIn({ fromDeeplink }));
      case "connect_account":
        if (parameter === "gmail") return safeAddGmailAccount();
        if (parameter === "outlook") return addOutlookAccount();
        // Reached without a parameter as well as with an unknown provider.
        return navigateAutoImportOrders({ page: PageType.DeepLinkUrl });
      case "reconnect_account":
      case "add_orders_automatically":
        return navigateAutoImportOrders({ page: PageType.DeepLinkUrl });
      case "pay_verification":
      case "pay_verification_start":
        return sendPhoneVerificationCode();
      case "u/download": {
        const corvaneBuyerToken = queryText(query, "buyer_token");
        // Only a missing token leads home. One that is present but not valid is dropped by the
        // handler, and the user stays where they are.
        if (!corvaneBuyerToken) return navigateToHome();
        return openBuyerToken({
          corvaneBuyerToken,
          shouldRedirectToOrder: true,
          source: keyword,
          displayClaimPromiseSheet: queryText(query, "display_claim_promise_sheet") === "true",
        });
      }
      case "s_settings":
        // Users without access land on the home screen, just as with an unknown keyword.
        return hasAccessToStaffScreen ? open("Staff.Settings") : navigateToHome();
      case "shopping_feed_product_list":
        // Named routes get their groups decoded by usePathHandler. This handler receives the bare
        // match, so the two feed cases decode their parameter themselves.
        return open("Feed.ProductsSection", { sectionId: decodePathPart(parameter ?? "") });
      case "shopping_feed_shops":
        return open("Feed.Section", { sectionGid: decodePathPart(parameter ?? "") });
      default:
        return navigateToHome();
    }
  };
}
