import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { Text } from "@/shared/components/text/Text";
import { PhoneVerificationErrorType } from "./PhoneVerificationError";

export const formatErrorMessage = (error: unknown) =>
  error === PhoneVerificationErrorType.sms_limit_exceeded
    ? t("Checkout.PhoneNumberVerification.SmsLimitExceeded")
    : t("Checkout.PhoneNumberVerification.Invalid");

interface Props {
  isVerifying: boolean;
  error?: unknown;
}

/** Below a code: that it is being checked, or what is wrong with it. Nothing moves when that changes. */
export const VerifyStatus = ({ isVerifying, error }: Props) => (
  <Box minHeight={24} alignItems="center" justifyContent="center" accessibilityLiveRegion="polite">
    {isVerifying ? (
      <TovoSpinner />
    ) : (
      !!error && (
        <Text variant="bodySmall" color="text-critical" textAlign="center">
          {formatErrorMessage(error)}
        </Text>
      )
    )}
  </Box>
);
