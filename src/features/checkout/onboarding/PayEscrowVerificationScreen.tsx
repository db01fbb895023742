import { useApolloClient } from "@apollo/client/react";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { PhoneVerificationViewWithSignal } from "@/features/pay/verification/PhoneVerificationViewWithSignal";
import { usePhoneVerification } from "@/features/pay/verification/usePhoneVerification";
import { refetchShown } from "@/network/hooks/refetchShown";
import { usePayEscrowDiscardMutation } from "@/shop/pay/usePayEscrowDiscardMutation";
import { usePayEscrowInfoQuerySignal } from "@/shop/pay/usePayEscrowInfoQuerySignal";
import { CheckoutStep, checkoutParamsOf, type OnboardingScreens } from "./checkoutSteps";
import { LoadingView } from "./LoadingView";
import { StepLayout } from "./StepLayout";
import { useCheckoutOnboardingHeader } from "./useCheckoutOnboardingHeader";
import { useContinueToReview } from "./useContinueToReview";

type Props = NativeStackScreenProps<OnboardingScreens, "CheckoutEscrowPhoneVerification">;

/** Offers the details that a store has kept for the user, once they prove that the phone is theirs. */
export function PayEscrowVerificationScreen({ navigation, route: { params } }: Props) {
  useCheckoutOnboardingHeader({ step: CheckoutStep.PayEscrowVerification });
  const client = useApolloClient();
  const escrow = usePayEscrowInfoQuerySignal();
  const { discardEscrow } = usePayEscrowDiscardMutation();
  const continueToReview = useContinueToReview();

  const verification = usePhoneVerification({
    useEscrowData: true,
    pageType: PageType.CheckoutEscrowPhoneVerification,
    onSuccess() {
      produceEventBusEvent("pay_phone_number_confirmed");
      if (navigation.isFocused()) continueToReview(params);
    },
  });

  /** If the store's details stay, the next checkout offers them again; this one goes on. */
  const enterOtherDetails = () => {
    if (!navigation.isFocused()) return;
    void discardEscrow().then(() => refetchShown(client, "PayEscrowInfo"));
    navigation.replace("CheckoutPhoneNumber", checkoutParamsOf(params));
  };

  if (escrow.loading.value && !escrow.data.value) return <LoadingView />;
  const store = escrow.storeName.value;
  return (
    <StepLayout step={CheckoutStep.PayEscrowVerification}>
      <PhoneVerificationViewWithSignal
        signal={escrow.maskedPhoneNumber}
        props={{
          title: store
            ? t("Checkout.PayEscrowVerification.TitleWithStore", { store })
            : t("Checkout.PayEscrowVerification.Title"),
          cancelLinkText: t("Checkout.PayEscrowVerification.EnterOther"),
          onCancel: enterOtherDetails,
          onSubmit: verification.submitCode,
          loading: verification.isVerifyingCode,
          onCodeChanged: verification.clearVerificationError,
          verificationError: verification.verificationError,
          completionTokenError: verification.completionTokenError,
          sendCodeError: verification.sendCodeError,
          resendCode: verification.resendCode,
        }}
      />
    </StepLayout>
  );
}
