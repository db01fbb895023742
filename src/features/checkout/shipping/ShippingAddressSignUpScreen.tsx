import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { CheckoutStep, type OnboardingScreens } from "@/features/checkout/onboarding/checkoutSteps";
import { LoadingView } from "@/features/checkout/onboarding/LoadingView";
import { useCheckoutOnboardingHeader } from "@/features/checkout/onboarding/useCheckoutOnboardingHeader";
import { useContinueToReview } from "@/features/checkout/onboarding/useContinueToReview";

type Props = NativeStackScreenProps<OnboardingScreens, "CheckoutAddress">;

// TODO(checkout): the address form. Until then the payment follows at once.
export function ShippingAddressSignUpScreen({ route: { params } }: Props) {
  useCheckoutOnboardingHeader({ step: CheckoutStep.ShippingAddress });
  const continueToReview = useContinueToReview();
  useEffect(() => continueToReview(params), [continueToReview, params]);
  return <LoadingView />;
}
