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
}

export function VerifyPhoneNumber({ color, sentCode, onVerified }: VerifyPhoneNumberProps) {
  const { colors } = useTheme();
  const lateActions = useLateActions();
  const {
    submitCode: handleVerification,
    isVerifyingCode,
    isSendingCode,
    verificationError,
    sendCodeError,
    clearVerificationError,
    resendCode,
  } = usePhoneVerification({
    ...sentCode,
    pageType: PageType.TovoCashRewardVoucherCampaignCollect,
    onSuccess: onVerified,
  });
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
      {isVerifyingCode || isSendingCode ? (
        <TovoSpinner color={colors[color]} style={{ marginTop: 8 }} />
      ) : (
        <ElementError color={color}>{error}</ElementError>
      )}
      <ReanimatedBox style={lateActions.style}>
        <TextButton
          textVariant="bodySmall"
          textDecorationLine="underline"
          color={color}
          containerProps={{ justifyContent: "center" }}
          disabled={!lateActions.areShown || isVerifyingCode || isSendingCode}
          onPress={resendCode}
        >
          {t("Checkout.PhoneNumberVerification.ResendCode")}
        </TextButton>
      </ReanimatedBox>
    </>
  );
}
