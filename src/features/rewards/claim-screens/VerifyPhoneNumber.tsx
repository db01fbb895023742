import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { failureText } from "@/features/pay/verification/PhoneVerificationError";
import { useLateActions } from "@/features/pay/verification/useLateActions";
import { usePhoneVerification } from "@/features/pay/verification/usePhoneVerification";
import type { VerificationMode } from "@/features/pay/verification/usePhoneVerificationStart";
import { formatErrorMessage } from "@/features/pay/verification/VerifyStatus";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { PASSCODE_INPUT_HEIGHT, PasscodeInput } from "@/shared/components/forms/PasscodeInput";
import { TextButton } from "@/shared/components/small-views/TextButton";
import { type ColorToken, useTheme } from "@/shared/components/theme/theme";
import { useToast } from "@/shared/components/toast/useToast";
import { ElementError } from "./ElementError";

/** The code that is on its way to the user's phone. */
export interface SentCode {
  mode: VerificationMode;
  phoneNumber: string;
  completionToken: string;
}

export interface VerifyPhoneNumberProps {
  color: ColorToken;
  sentCode: SentCode;
  onVerified: () => void;
  /** For who has mistyped their number, or has another one by now. */
  goToEnterPhoneNumber: () => void;
}

export function VerifyPhoneNumber({
  color,
  sentCode,
  onVerified,
  goToEnterPhoneNumber,
}: VerifyPhoneNumberProps) {
  const { colors } = useTheme();
  const { showErrorWithNetworkCheck } = useToast();
  const lateActions = useLateActions();
  const {
    submitCode: handleVerification,
    isVerifyingCode,
    isSendingCode,
    verificationError,
    sendCodeError,
    clearVerificationError,
    resendCode,
    removePhoneNumber,
    isRemovingNumber,
  } = usePhoneVerification({
    ...sentCode,
    pageType: PageType.TovoCashRewardVoucherCampaignCollect,
    onSuccess: onVerified,
  });
  const changeNumber = async () => {
    try {
      if (sentCode.mode === "confirm") await removePhoneNumber();
      goToEnterPhoneNumber();
    } catch {
      showErrorWithNetworkCheck();
    }
  };
  const isBusy = isVerifyingCode || isSendingCode || isRemovingNumber;
  const error = verificationError
    ? formatErrorMessage(verificationError)
    : sendCodeError
      ? failureText(sendCodeError)
      : undefined;
  return (
    <>
      <Box height={PASSCODE_INPUT_HEIGHT} marginTop="space-16">
        <PasscodeInput
          textColor="text-fixed-dark"
          backgroundColor="bg-fill-fixed-light"
          onCodeChanged={clearVerificationError}
          onCodeFilled={handleVerification}
        />
      </Box>
      {isBusy ? (
        <TovoSpinner color={colors[color]} style={{ marginTop: 8 }} />
      ) : (
        <ElementError color={color}>{error}</ElementError>
      )}
      <ReanimatedBox style={lateActions.style}>
        {[
          { key: "ResendCode", onPress: resendCode },
          { key: "ChangePhoneNumber", onPress: changeNumber },
        ].map(({ key, onPress }) => (
          <TextButton
            key={key}
            textVariant="bodySmall"
            textDecorationLine="underline"
            color={color}
            containerProps={{ justifyContent: "center" }}
            disabled={!lateActions.areShown || isBusy}
            onPress={onPress}
          >
            {t(`Checkout.PhoneNumberVerification.${key}`)}
          </TextButton>
        ))}
      </ReanimatedBox>
    </>
  );
}
