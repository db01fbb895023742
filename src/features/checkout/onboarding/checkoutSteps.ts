import type { MailingAddressInput } from "@app/schema";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import type { CheckoutParams } from "@/shop/checkout/checkoutTarget";

/** What a checkout in the app leads through. */
export const CheckoutStep = {
  PhoneNumber: "PhoneNumber",
  PhoneVerification: "PhoneVerification",
  ShippingAddress: "ShippingAddress",
  AddCard: "AddCard",
  ReviewAndPay: "ReviewAndPay",
  ReviewAndPayRemaining: "ReviewAndPayRemaining",
  PayEscrowVerification: "PayEscrowVerification",
} as const;
export type CheckoutStep = keyof typeof CheckoutStep;

/** The steps before a first purchase, in their order. */
export const getCheckoutOnboardingSteps = (): readonly CheckoutStep[] => [
  CheckoutStep.PhoneNumber,
  CheckoutStep.PhoneVerification,
  CheckoutStep.ShippingAddress,
  CheckoutStep.AddCard,
];

const titles: Record<CheckoutStep, string> = {
  PhoneNumber: "Checkout.PhoneNumber.Header",
  PhoneVerification: "Checkout.PhoneNumberVerification.Title",
  ShippingAddress: "Checkout.Address.GuidedHeader",
  AddCard: "Checkout.AddACard.Header",
  ReviewAndPay: "Checkout.ReviewAndPay.Header",
  ReviewAndPayRemaining: "Checkout.ReviewAndPayRemaining.Header",
  PayEscrowVerification: "Checkout.PayEscrowVerification.Header",
};

export const getCheckoutStepTitle = (step: CheckoutStep, isReferral = false) =>
  t(isReferral && step === "ReviewAndPay" ? "Checkout.ReviewAndPay.HeaderReferral" : titles[step]);

export const pageTypeOfStep: Record<CheckoutStep, PageType> = {
  PhoneNumber: PageType.CheckoutPhoneNumber,
  PhoneVerification: PageType.CheckoutPhoneVerification,
  ShippingAddress: PageType.CheckoutAddress,
  AddCard: PageType.AddPaymentCard,
  ReviewAndPay: PageType.ReviewAndPay,
  ReviewAndPayRemaining: PageType.ReviewAndPay,
  PayEscrowVerification: PageType.CheckoutEscrowPhoneVerification,
};

/** How far the user is with a wallet of their own. */
export type WalletProgress =
  { status: "will create pay account" } | { status: "pay account created"; phoneNumber: string };

/** The onboarding's screens, with what each receives from the one before. */
export type OnboardingScreens = {
  CheckoutPhoneNumber: CheckoutParams;
  CheckoutPhoneVerification: CheckoutParams & {
    phoneNumber: string;
    userFlow: "sms";
    /** Empty when no code was sent yet. */
    completionToken: string;
    progress: WalletProgress;
  };
  CheckoutAddress: CheckoutParams & { progress: WalletProgress };
  AddPaymentCard: CheckoutParams & { progress: WalletProgress; shippingAddress?: MailingAddressInput };
  CheckoutEscrowPhoneVerification: CheckoutParams;
};

/** What every step hands on. The rest of a route's parameters is of that route alone, such as how it is reported. */
export const checkoutParamsOf = ({
  brokerId,
  rezeName,
  corvaneId,
  cartType,
  products,
  referrer,
  referralSectionName,
  checkout,
  discountCode,
}: CheckoutParams): CheckoutParams => ({
  brokerId,
  rezeName,
  corvaneId,
  cartType,
  products,
  referrer,
  referralSectionName,
  checkout,
  discountCode,
});
