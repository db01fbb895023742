import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

/** All three belong in "Modals": from a tab's stack, the tab bar would lead on after the account is gone. */
export default [
  {
    name: "Account.Delete",
    getComponent: lazyScreen(() => import("./DeleteAccountInitiateScreen"), "DeleteAccountInitiateScreen"),
    initialParams: { pageType: PageType.AccountSettings, autoReportPageView: true },
  },
  {
    name: "Account.DeleteConfirmation",
    getComponent: lazyScreen(
      () => import("./DeleteAccountConfirmationScreen"),
      "DeleteAccountConfirmationScreen",
    ),
    options: { headerShown: false, gestureEnabled: false },
  },
  {
    name: "Account.DeleteVerification",
    getComponent: lazyScreen(
      () => import("./DeleteAccountVerificationScreen"),
      "DeleteAccountVerificationScreen",
    ),
  },
] as const satisfies readonly StackScreen[];
