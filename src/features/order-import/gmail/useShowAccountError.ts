import { t } from "@/core/i18n/translator";
import { LONG_TOAST_DURATION } from "@/shared/components/toast/timing";
import { useToast } from "@/shared/components/toast/useToast";
import type { AddAccountError } from "./useAddGmailAccount";
import { useShowDuplicateAccountAlert } from "./useShowDuplicateAccountAlert";

/** Gives what tells the user why a Gmail mailbox could not be connected. */
export function useShowAccountError() {
  const showDuplicateAccountAlert = useShowDuplicateAccountAlert();
  const { showError, showErrorWithNetworkCheck } = useToast();
  return (error: AddAccountError, email = "") => {
    switch (error) {
      case "USER_CANCELED":
        return;
      case "DUPLICATE_EMAIL_ERROR":
        return showDuplicateAccountAlert(email);
      case "GMAIL_PERMISSIONS_ERROR":
        return showError({ text: t("Toasts.Error.AccountPermissions"), duration: LONG_TOAST_DURATION });
      default:
        return showErrorWithNetworkCheck();
    }
  };
}
