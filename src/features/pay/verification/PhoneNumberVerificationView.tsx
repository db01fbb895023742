import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { PasscodeInput } from "@/shared/components/forms/PasscodeInput";
import { CodeDescription } from "./CodeDescription";
import { ResendCode } from "./ResendCode";
import { useLateActions } from "./useLateActions";
import { VerifyStatus } from "./VerifyStatus";

interface Props {
  /** Where the code went. */
  phoneNumber: string;
  isVerifyingCode: boolean;
  isSendingCode: boolean;
  isRemovingNumber: boolean;
  /** Why the last check failed. */
  error?: unknown;
  resendCodeDescription?: string;
  /** Sending another code asks first. */
  shouldShowMenuOnResend?: boolean;
  /** Here the error is to be cleared. */
  onCodeChanged: (code: string) => void;
  onSubmit: (code: string) => void;
  onResend: () => void;
  onDoLater?: () => void;
  /** Without it the number can't be changed. */
  onRemovePhoneNumber?: () => void;
}

/** Asks for the code that was sent to the user's phone. */
export function PhoneNumberVerificationView({
  phoneNumber,
  isVerifyingCode,
  isSendingCode,
  isRemovingNumber,
  error,
  resendCodeDescription,
  shouldShowMenuOnResend,
  onCodeChanged,
  onSubmit,
  onResend,
  onDoLater,
  onRemovePhoneNumber,
}: Props) {
  const actions = useLateActions();
  return (
    <Box gap="space-24">
      <CodeDescription phoneNumber={phoneNumber} />
      <Box height={60} testID="PASSCODE_INPUT_CONTAINER">
        <PasscodeInput onCodeChanged={onCodeChanged} onCodeFilled={onSubmit} />
      </Box>
      <VerifyStatus isVerifying={isVerifyingCode} error={error} />
      <ReanimatedBox alignItems="center" gap="space-8" style={actions.style}>
        <ResendCode
          enabled={actions.areShown && !isSendingCode}
          shouldShowMenu={shouldShowMenuOnResend}
          resendCodeDescription={resendCodeDescription}
          onResend={onResend}
          onDoLater={onDoLater}
        />
        {onRemovePhoneNumber && (
          <Button
            testID="REMOVE_PHONE_BUTTON"
            variant="borderless"
            text={t("Checkout.PhoneNumberVerification.ChangePhoneNumber")}
            disabled={!actions.areShown || isRemovingNumber}
            onPress={onRemovePhoneNumber}
          />
        )}
      </ReanimatedBox>
    </Box>
  );
}
