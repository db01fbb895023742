import { PageType } from "@/core/currentPage/pageType";
import { lazyScreen } from "@/navigation/stacks/lazyScreen";
import type { StackScreen } from "@/navigation/stacks/registry";

const enterPhoneNumber: StackScreen = {
  name: "PayEnterPhoneNumber",
  getComponent: lazyScreen(() => import("./PayEnterPhoneNumberScreen"), "PayEnterPhoneNumberScreen"),
  initialParams: { pageType: PageType.PaySignupStart },
};

// They report their page views themselves.
const verifyCode: StackScreen = {
  name: "PayVerifyCode",
  getComponent: lazyScreen(
    () => import("./PayEnterVerificationCodeScreen"),
    "PayEnterVerificationCodeScreen",
  ),
  initialParams: { pageType: PageType.PayEnterVerificationCode },
};
const start: StackScreen = {
  name: "PaySignupStart",
  getComponent: lazyScreen(() => import("./PaySignupStartScreen"), "PaySignupStartScreen"),
  initialParams: { pageType: PageType.PaySignupStart },
};

interface CodeParams {
  referral?: { pageType?: PageType; pageValue?: string };
}

/** Whoever opens it by itself says from where. */
const mapCodePageView = ({ referral }: CodeParams) =>
  referral ? { referralType: referral.pageType, referralPageValue: referral.pageValue } : {};

/** What a wallet's phone number is set or confirmed with. */
export const verificationScreens: readonly StackScreen[] = [
  enterPhoneNumber,
  verifyCode,
  {
    name: "PayVerifyCodeAccelerated",
    getComponent: lazyScreen(
      () => import("@/features/pay/verification/PayEnterVerificationCodeAcceleratedScreen"),
      "PayEnterVerificationCodeAcceleratedScreen",
    ),
    initialParams: {
      pageType: PageType.PayEnterVerificationCode,
      autoReportPageView: true,
      mapParamsToPageViewConfig: mapCodePageView,
    },
  },
];

/** The way to a wallet. The address and the card are screens that every stack holds. */
export const signUpScreens: readonly StackScreen[] = [
  start,
  {
    name: "PayEnterEmailAddress",
    getComponent: lazyScreen(() => import("./PayEnterEmailAddressScreen"), "PayEnterEmailAddressScreen"),
    initialParams: { pageType: PageType.PaySignupStart },
  },
  enterPhoneNumber,
  verifyCode,
];
