import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { LONG_TOAST_DURATION } from "@/shared/components/toast/timing";
import { useToast } from "@/shared/components/toast/useToast";
import { type AddGmailAccountOptions, type LinkResult, useAddGmailAccount } from "./useAddGmailAccount";
import { useShowDuplicateAccountAlert } from "./useShowDuplicateAccountAlert";

/** Gives what connects a Gmail mailbox and tells the user how that went. */
export function useSafeAddGmailAccount(options?: AddGmailAccountOptions) {
  const addGmailAccount = useAddGmailAccount(options);
  const showDuplicateAccountAlert = useShowDuplicateAccountAlert();
  const { showInfo, showError, showErrorWithNetworkCheck } = useToast();

  function show({ user, error }: LinkResult, showsSuccess: boolean) {
    switch (error) {
      case undefined:
        return showsSuccess && showInfo(t("Toasts.AccountAdded"));
      case "USER_CANCELED":
        return;
      case "DUPLICATE_EMAIL_ERROR":
        return showDuplicateAccountAlert(user?.email ?? "");
      case "GMAIL_PERMISSIONS_ERROR":
        return showError({ text: t("Toasts.Error.AccountPermissions"), duration: LONG_TOAST_DURATION });
      default:
        return showErrorWithNetworkCheck();
    }
  }

  return useActions(() => ({
    async safeAddGmailAccount({ showsSuccess = true } = {}) {
      const result = await addGmailAccount();
      show(result, showsSuccess);
      return result;
    },
  })).send.safeAddGmailAccount;
}
