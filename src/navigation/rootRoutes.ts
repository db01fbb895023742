import type { TabName } from "@/core/currentPage/context";

/** What the root stack holds: the tabs, and all that covers them. */
export const ROOT_ROUTES = [
  "AppBoot",
  "SignOut",
  "App",
  "SmartOnboarding",
  "Onboarding",
  "PayVerification",
  "PayVerificationFullScreen",
  "PaySignup",
  "PaySignupFullScreen",
  "MiniApp",
  "Checkout",
  "ReturnPolicy",
  "Modals",
  "TovoCash",
  "ThreeDSWebView",
  "InstallmentsModal",
  "MakeInstallmentPayment",
  "AuthenticatePay",
  "InstallmentsWebView",
  "InstallmentsDisclosure",
  "UpgradeApp",
] as const;
export type RootRoute = (typeof ROOT_ROUTES)[number];

/** The tabs, each with the screen that its stack begins with. */
export const FIRST_SCREENS: Record<TabName, string> = {
  Home: "Home.Index",
  Orders: "Orders.Index",
  Search: "Category",
  Threads: "Threads.Index",
  Account: "Account.Home",
};
