import { useState } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { WalletFormLayout } from "@/features/pay/WalletFormLayout";
import { Box } from "@/shared/components/box/Box";
import { PasscodeInput } from "@/shared/components/forms/PasscodeInput";
import { FullscreenSpinner } from "@/shared/components/small-views/FullscreenSpinner";
import { Text } from "@/shared/components/text/Text";
import { useDeleteAccountWithVerification } from "./useDeleteAccountWithVerification";

/** Takes the code that was sent to the user, and deletes the account with it. */
export function DeleteAccountVerificationScreen() {
  const { handleDeleteAccountComplete } = useDeleteAccountWithVerification();
  const [isChecking, setChecking] = useState(false);

  const check = async (code: string) => {
    setChecking(true);
    if (!(await handleDeleteAccountComplete(code))) setChecking(false);
  };

  return (
    <WalletFormLayout screenName={PageType.AccountSettings}>
      <Text variant="bodyTitleSmall" textAlign="center" accessibilityRole="header">
        {t("Account.AccountDeletion.VerificationScreen.Title")}
      </Text>
      <Box height={120}>
        {isChecking ? <FullscreenSpinner /> : <PasscodeInput onCodeFilled={(code) => void check(code)} />}
      </Box>
    </WalletFormLayout>
  );
}
