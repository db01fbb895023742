import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { CheckoutStep, type OnboardingScreens } from "@/features/checkout/onboarding/checkoutSteps";
import { StepLayout } from "@/features/checkout/onboarding/StepLayout";
import { useCheckoutOnboardingHeader } from "@/features/checkout/onboarding/useCheckoutOnboardingHeader";
import { CardScreenPlaceholder } from "@/features/pay/add-card/CardScreenPlaceholder";
import { PaymentCardProvider } from "@/features/pay/card-form/PaymentCardProvider";
import { useCallerIdentificationSignature } from "@/features/pay/card-form/useCallerIdentificationSignature";
import { CheckoutAddPaymentCardView } from "./CheckoutAddPaymentCardView";

type Props = NativeStackScreenProps<OnboardingScreens, "AddPaymentCard">;

/** Asks a new shopper for the card that pays for their orders. */
export function AddPaymentCardScreen({ route: { params } }: Props) {
  useCheckoutOnboardingHeader({ step: CheckoutStep.AddCard });
  const { signature, loading } = useCallerIdentificationSignature();
  return (
    <StepLayout step={CheckoutStep.AddCard}>
      {loading ? (
        <CardScreenPlaceholder />
      ) : (
        <PaymentCardProvider callerIdentificationSignature={signature}>
          <CheckoutAddPaymentCardView params={params} />
        </PaymentCardProvider>
      )}
    </StepLayout>
  );
}
