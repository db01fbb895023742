import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { usePrefetchCountries } from "@/features/pay/address-form/usePrefetchCountries";
import { PhoneNumberVerificationView } from "@/features/pay/verification/PhoneNumberVerificationView";
import { usePhoneVerification } from "@/features/pay/verification/usePhoneVerification";
import { useToast } from "@/shared/components/toast/useToast";
import { CheckoutStep, checkoutParamsOf, type OnboardingScreens } from "./checkoutSteps";
import { StepLayout } from "./StepLayout";
import { useCheckoutOnboardingHeader } from "./useCheckoutOnboardingHeader";

type Props = NativeStackScreenProps<OnboardingScreens, "CheckoutPhoneVerification">;

/** Takes the code that was sent to a new number, or to the one that the wallet holds already. */
export function PhoneNumberVerificationScreen({ navigation, route: { params } }: Props) {
  useCheckoutOnboardingHeader({ step: CheckoutStep.PhoneVerification });
  usePrefetchCountries();
  const { phoneNumber, completionToken, progress } = params;
  const isOfWallet = progress.status === "pay account created";
  const { showErrorWithNetworkCheck } = useToast();

  const verification = usePhoneVerification({
    completionToken,
    phoneNumber,
    mode: isOfWallet ? "confirm" : "set",
    pageType: PageType.CheckoutPhoneVerification,
    showErrorWhenSendingFails: true,
    onSuccess() {
      produceEventBusEvent("pay_phone_number_confirmed");
      // The code is used up: from the address, the way back leads to the number.
      if (navigation.isFocused())
        navigation.replace("CheckoutAddress", { ...checkoutParamsOf(params), progress });
    },
  });

  const changeNumber = async () => {
    if (!isOfWallet) return navigation.goBack();
    try {
      await verification.removePhoneNumber();
      if (navigation.isFocused()) navigation.replace("CheckoutPhoneNumber", checkoutParamsOf(params));
    } catch {
      showErrorWithNetworkCheck();
    }
  };

  return (
    <StepLayout step={CheckoutStep.PhoneVerification}>
      <PhoneNumberVerificationView
        phoneNumber={phoneNumber}
        verification={verification}
        onRemovePhoneNumber={changeNumber}
      />
    </StepLayout>
  );
}
