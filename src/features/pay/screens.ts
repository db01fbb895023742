import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";
import { withCustomizableAnimation } from "@/navigation/stacks/withCustomizableAnimation";
import { planPage } from "./planPage";

/** Each plan has a screen of its own: a change must never reach another plan than the one shown. */
const getPlanId: StackScreen["getId"] = ({ params }) => params?.payOrderId ?? params?.orderId;

const getAddShippingAddressScreen = lazyScreen(
  () => import("./addresses/AddShippingAddressScreen"),
  "AddShippingAddressScreen",
);

export default [
  {
    name: "Account.InStorePurchases",
    getComponent: lazyScreen(() => import("./in-store/InStorePurchaseScreen"), "InStorePurchaseScreen"),
    initialParams: { pageType: PageType.InStorePurchase, autoReportPageView: true },
  },
  { name: "AddShippingAddress", getComponent: getAddShippingAddressScreen },
  // The same as a step of the wallet's sign-up.
  { name: "SignupAddShippingAddress", getComponent: getAddShippingAddressScreen },
  {
    name: "InstallmentDetails",
    getComponent: lazyScreen(
      () => import("./plan/details/InstallmentsDetailsScreen"),
      "InstallmentsDetailsScreen",
    ),
    initialParams: planPage,
    getId: getPlanId,
  },
  {
    name: "InstallmentsPaymentSettings",
    getComponent: lazyScreen(
      () => import("./autopay/InstallmentsPaymentSettingsScreen"),
      "InstallmentsPaymentSettingsScreen",
    ),
    initialParams: planPage,
    getId: getPlanId,
  },
  {
    name: "PayAddPaymentCard",
    getComponent: lazyScreen(() => import("./add-card/AddPaymentCardScreen"), "AddPaymentCardScreen"),
    initialParams: { pageType: PageType.PayAddPaymentCard, autoReportPageView: true },
  },
  {
    name: "PayAddPaymentCardV2",
    getComponent: lazyScreen(() => import("./setup-card/AddPaymentCardScreenV2"), "AddPaymentCardScreenV2"),
    initialParams: { pageType: PageType.AddPaymentCard, autoReportPageView: true },
  },
  {
    name: "PayPaymentCard",
    getComponent: lazyScreen(() => import("./cards/PaymentCardScreen"), "PaymentCardScreen"),
    options: withCustomizableAnimation({}),
  },
  {
    name: "PaySettings",
    getComponent: lazyScreen(() => import("./PaySettingsScreen"), "PaySettingsScreen"),
  },
  {
    name: "UpcomingPayments",
    getComponent: lazyScreen(() => import("./upcoming/UpcomingPaymentsScreen"), "UpcomingPaymentsScreen"),
  },
] as const satisfies readonly StackScreen[];
