import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useToast } from "@/shared/components/toast/useToast";
import { type AddGmailAccountOptions, useAddGmailAccount } from "./useAddGmailAccount";
import { useShowAccountError } from "./useShowAccountError";

/** Gives what connects a Gmail mailbox and tells the user how that went. */
export function useSafeAddGmailAccount(options?: AddGmailAccountOptions) {
  const addGmailAccount = useAddGmailAccount(options);
  const showAccountError = useShowAccountError();
  const { showInfo } = useToast();
  return useActions(() => ({
    async safeAddGmailAccount({ showsSuccess = true } = {}) {
      const result = await addGmailAccount();
      if (result.error) showAccountError(result.error, result.user?.email);
      else if (showsSuccess) showInfo(t("Toasts.AccountAdded"));
      return result;
    },
  })).send.safeAddGmailAccount;
}
