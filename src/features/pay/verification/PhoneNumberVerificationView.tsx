import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { PasscodeInput } from "@/shared/components/forms/PasscodeInput";
import { CodeDescription } from "./CodeDescription";
import { ResendCode } from "./ResendCode";
import { useLateActions } from "./useLateActions";
import type { usePhoneVerification } from "./usePhoneVerification";
import { VerifyStatus } from "./VerifyStatus";

interface Props {
  /** Where the code went. */
  phoneNumber: string;
  verification: Pick<
    ReturnType<typeof usePhoneVerification>,
    | "isVerifyingCode"
    | "isSendingCode"
    | "isRemovingNumber"
    | "verificationError"
    | "clearVerificationError"
    | "submitCode"
    | "resendCode"
  >;
  resendCodeDescription?: string;
  /** Sending another code asks first. */
  shouldShowMenuOnResend?: boolean;
  onDoLater?: () => void;
  /** Without it the number can't be changed. */
  onRemovePhoneNumber?: () => void;
}

/** Asks for the code that was sent to the user's phone. */
export function PhoneNumberVerificationView({
  phoneNumber,
  verification,
  resendCodeDescription,
  shouldShowMenuOnResend,
  onDoLater,
  onRemovePhoneNumber,
}: Props) {
  const actions = useLateActions();
  return (
    <Box gap="space-24">
      <CodeDescription phoneNumber={phoneNumber} />
      <Box height={60} testID="PASSCODE_INPUT_CONTAINER">
        <PasscodeInput
          onCodeChanged={verification.clearVerificationError}
          onCodeFilled={verification.submitCode}
        />
      </Box>
      <VerifyStatus isVerifying={verification.isVerifyingCode} error={verification.verificationError} />
      <ReanimatedBox alignItems="center" gap="space-8" style={actions.style}>
        <ResendCode
          enabled={actions.areShown && !verification.isSendingCode}
          shouldShowMenu={shouldShowMenuOnResend}
          resendCodeDescription={resendCodeDescription}
          onResend={verification.resendCode}
          onDoLater={onDoLater}
        />
        {onRemovePhoneNumber && (
          <Button
            testID="REMOVE_PHONE_BUTTON"
            variant="borderless"
            text={t("Checkout.PhoneNumberVerification.ChangePhoneNumber")}
            disabled={!actions.areShown || verification.isRemovingNumber}
            onPress={onRemovePhoneNumber}
          />
        )}
      </ReanimatedBox>
    </Box>
  );
}
