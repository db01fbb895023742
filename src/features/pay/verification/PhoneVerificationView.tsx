import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { PasscodeInput } from "@/shared/components/forms/PasscodeInput";
import { Text } from "@/shared/components/text/Text";
import { CodeDescription } from "./CodeDescription";
import { failureText } from "./PhoneVerificationError";
import { ResendCode } from "./ResendCode";
import { useLateActions } from "./useLateActions";
import { VerifyStatus } from "./VerifyStatus";

export interface PhoneVerificationViewProps {
  title: string;
  /** Where the code went. */
  phoneNumber?: string;
  /** Of the way out for who doesn't have that number; without it there is none. */
  cancelLinkText?: string;
  onCancel?: () => void;
  onSubmit: (code: string) => void;
  /** The code is being checked. */
  loading: boolean;
  onCodeChanged: (code: string) => void;
  verificationError?: unknown;
  /** The code can't be checked any more. */
  completionTokenError?: unknown;
  sendCodeError?: unknown;
  hideSendCode?: boolean;
  resendCode: () => void;
}

/** Asks for the code under a title of its own, for a number that the user didn't just enter. */
export function PhoneVerificationView({
  title,
  phoneNumber = "",
  cancelLinkText,
  onCancel,
  onSubmit,
  loading,
  onCodeChanged,
  verificationError,
  completionTokenError,
  sendCodeError = completionTokenError,
  hideSendCode = false,
  resendCode,
}: PhoneVerificationViewProps) {
  const lateActions = useLateActions();
  return (
    <Box gap="space-24">
      <Box gap="space-8">
        <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
          {title}
        </Text>
        <CodeDescription phoneNumber={phoneNumber} />
      </Box>
      <PasscodeInput onCodeChanged={onCodeChanged} onCodeFilled={onSubmit} />
      {sendCodeError && !loading && !verificationError ? (
        <Text variant="bodySmall" color="text-critical" textAlign="center">
          {failureText(sendCodeError)}
        </Text>
      ) : (
        <VerifyStatus isVerifying={loading} error={verificationError} />
      )}
      <Box alignItems="center" gap="space-8">
        {cancelLinkText && <Button variant="borderless" text={cancelLinkText} onPress={onCancel} />}
        {!hideSendCode && (
          <ReanimatedBox style={lateActions.style}>
            <ResendCode enabled={lateActions.areShown && !loading} onResend={resendCode} />
          </ReanimatedBox>
        )}
      </Box>
    </Box>
  );
}
