import { PayConfirmStatus } from "@app/schema";
import type { NativeStackScreenProps } from "@react-navigation/native-stack";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { PhoneVerificationErrorType } from "@/features/pay/verification/PhoneVerificationError";
import { PhoneVerificationView } from "@/features/pay/verification/PhoneVerificationView";
import { usePhoneVerification } from "@/features/pay/verification/usePhoneVerification";
import type { VerificationMode } from "@/features/pay/verification/usePhoneVerificationStart";
import { WalletFormLayout } from "@/features/pay/WalletFormLayout";
import { useReportPageViewOnLoad } from "@/navigation/pageViews/useReportPageViewOnLoad";
import { useToast } from "@/shared/components/toast/useToast";
import type { PayScreens } from "./payScreens";

type Props = NativeStackScreenProps<PayScreens, "PayVerifyCode">;

/** Takes the code that was sent to a new number, or to the one that the wallet holds already. */
export function PayEnterVerificationCodeScreen({ navigation, route: { params } }: Props) {
  const { completionToken, phoneNumber, status } = params;
  const mode = status === PayConfirmStatus.must_confirm_phone_number ? "confirm" : "set";
  const { showInfo, showErrorWithNetworkCheck } = useToast();
  useReportPageViewOnLoad(PageType.PayEnterVerificationCode);

  const { send } = useActions(() => ({
    close: () => navigation.getParent()?.goBack(),

    succeeded(verified: VerificationMode) {
      produceEventBusEvent("pay_phone_number_confirmed");
      showInfo(t(verified === "set" ? "EnterCode.SignupSuccessToast" : "EnterCode.VerifiedSuccessToast"));
      if (!navigation.isFocused()) return;
      // The code is used up: from the address, the way back leads to the number.
      if (verified === "set") navigation.replace("SignupAddShippingAddress", { source: "SIGNUP" });
      else send.close();
    },

    async changeNumber() {
      try {
        if (mode === "confirm") await verification.removePhoneNumber();
        if (navigation.isFocused()) navigation.popTo("PayEnterPhoneNumber", {});
      } catch {
        showErrorWithNetworkCheck();
      }
    },
  }));
  const verification = usePhoneVerification({
    completionToken,
    phoneNumber,
    mode,
    pageType: PageType.PayEnterVerificationCode,
    onSuccess: send.succeeded,
  });
  const { sendCodeError } = verification;
  const hasTooManyCodes =
    sendCodeError instanceof Error && sendCodeError.message === PhoneVerificationErrorType.sms_limit_exceeded;

  return (
    <WalletFormLayout screenName={PageType.PayEnterVerificationCode} onClose={send.close}>
      <PhoneVerificationView
        title={t("PhoneVerification.ConfirmPhoneTitle")}
        cancelLinkText={t("PhoneVerification.RemoveLink")}
        onCancel={send.changeNumber}
        phoneNumber={phoneNumber}
        onSubmit={verification.submitCode}
        loading={verification.isVerifyingCode}
        onCodeChanged={verification.clearVerificationError}
        verificationError={verification.verificationError}
        completionTokenError={verification.completionTokenError}
        sendCodeError={sendCodeError}
        resendCode={verification.resendCode}
        // Otherwise another code is just what helps.
        hideSendCode={hasTooManyCodes}
      />
    </WalletFormLayout>
  );
}
