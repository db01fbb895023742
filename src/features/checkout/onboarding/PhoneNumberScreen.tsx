import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { PageType } from "@/core/currentPage/pageType";
import { PhoneNumberEntry } from "@/features/pay/verification/PhoneNumberEntry";
import { CheckoutStep, checkoutParamsOf, type OnboardingScreens } from "./checkoutSteps";
import { StepLayout } from "./StepLayout";
import { useCheckoutOnboardingHeader } from "./useCheckoutOnboardingHeader";

type Props = NativeStackScreenProps<OnboardingScreens, "CheckoutPhoneNumber">;

/** Begins a first purchase with the number that the wallet will know the user by. */
export function PhoneNumberScreen({ navigation, route: { params } }: Props) {
  useCheckoutOnboardingHeader({ step: CheckoutStep.PhoneNumber });
  return (
    <StepLayout step={CheckoutStep.PhoneNumber}>
      <PhoneNumberEntry
        pageType={PageType.CheckoutPhoneNumber}
        onCodeSent={(sent) => {
          if (!navigation.isFocused()) return;
          navigation.push("CheckoutPhoneVerification", {
            ...checkoutParamsOf(params),
            ...sent,
            userFlow: "sms",
            progress: { status: "will create pay account" },
          });
        }}
      />
    </StepLayout>
  );
}
