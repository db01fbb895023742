import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

export default [
  {
    name: "PasskeyPhoneVerification",
    getComponent: lazyScreen(
      () => import("./PasskeyPaySignupPhoneNumberVerificationScreen"),
      "PasskeyPaySignupPhoneNumberVerificationScreen",
    ),
    initialParams: {
      pageType: PageType.PasskeyPaySignupPhoneNumberVerification,
      autoReportPageView: true,
    },
  },
] as const satisfies readonly StackScreen[];
