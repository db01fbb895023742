import { t } from "@/core/i18n/translator";
import { useAlert } from "@/shared/components/alert/useAlert";
import { Button } from "@/shared/components/buttons/Button";

interface Props {
  enabled: boolean;
  /** Asks first: the message may be late, and not lost. */
  shouldShowMenu?: boolean;
  resendCodeDescription?: string;
  onResend: () => void;
  /** Offered beside it. */
  onDoLater?: () => void;
}

export function ResendCode({
  enabled,
  shouldShowMenu = false,
  resendCodeDescription = t("EnterCode.Alert.Description"),
  onResend,
  onDoLater,
}: Props) {
  const { showAlert } = useAlert();
  const ask = () =>
    showAlert({
      title: t("EnterCode.Alert.Title"),
      message: resendCodeDescription,
      cancelText: t("EnterCode.Alert.Cancel"),
      positiveText: t("EnterCode.Alert.Resend"),
      onPositive: onResend,
      negativeText: onDoLater && t("EnterCode.Alert.DoLater"),
      onNegative: onDoLater,
    });
  return (
    <Button
      variant="borderless"
      text={t("Checkout.PhoneNumberVerification.ResendCode")}
      disabled={!enabled}
      onPress={shouldShowMenu ? ask : onResend}
    />
  );
}
