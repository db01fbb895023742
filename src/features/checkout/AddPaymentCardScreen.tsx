import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { useEffect } from "react";
import { CheckoutStep, type OnboardingScreens } from "./onboarding/checkoutSteps";
import { LoadingView } from "./onboarding/LoadingView";
import { useCheckoutOnboardingHeader } from "./onboarding/useCheckoutOnboardingHeader";
import { useContinueToReview } from "./onboarding/useContinueToReview";

type Props = NativeStackScreenProps<OnboardingScreens, "AddPaymentCard">;

// TODO(checkout): the card's form. Until then the payment follows at once.
export function AddPaymentCardScreen({ route: { params } }: Props) {
  useCheckoutOnboardingHeader({ step: CheckoutStep.AddCard });
  const continueToReview = useContinueToReview();
  useEffect(() => continueToReview(params), [continueToReview, params]);
  return <LoadingView />;
}
