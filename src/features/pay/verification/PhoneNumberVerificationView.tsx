import { useEffect, useState } from "react";
import { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { Button } from "@/shared/components/buttons/Button";
import { PasscodeInput } from "@/shared/components/forms/PasscodeInput";
import { Text } from "@/shared/components/text/Text";
import { FADE_ANIMATION } from "@/shared/components/theme/motion";
import { ResendCode } from "./ResendCode";
import { VerifyStatus } from "./VerifyStatus";

/** Milliseconds in which most codes arrive. */
const ACTIONS_DELAY = 5000;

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
  const [showActionButtons, setShowActionButtons] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setShowActionButtons(true), ACTIONS_DELAY);
    return () => clearTimeout(timer);
  }, []);
  const actionsStyle = useAnimatedStyle(() => ({
    opacity: withTiming(showActionButtons ? 1 : 0, FADE_ANIMATION),
  }));

  return (
    <Box gap="space-24">
      <Text variant="bodyLarge" color="text-secondary" textAlign="center">
        {i18nWithReact("Checkout.PhoneNumberVerification.Description", {
          phoneNumber: <Text variant="bodyLargeBold">{phoneNumber}</Text>,
        })}
      </Text>
      <Box height={60} testID="PASSCODE_INPUT_CONTAINER">
        <PasscodeInput onCodeChanged={onCodeChanged} onCodeFilled={onSubmit} />
      </Box>
      <VerifyStatus isVerifying={isVerifyingCode} error={error} />
      <ReanimatedBox alignItems="center" gap="space-8" style={actionsStyle}>
        <ResendCode
          enabled={showActionButtons && !isSendingCode}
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
            disabled={!showActionButtons || isRemovingNumber}
            onPress={onRemovePhoneNumber}
          />
        )}
      </ReanimatedBox>
    </Box>
  );
}
