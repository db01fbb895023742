import { t } from "@/core/i18n/translator";
import { useAlert } from "@/shared/components/alert/useAlert";

/** Gives what tells that a mailbox belongs to another user. */
export function useShowDuplicateAccountAlert() {
  const { showAlert } = useAlert();
  return (email: string) =>
    showAlert({
      testID: "DUPLICATE_ACCOUNT_ALERT",
      title: t("DuplicateEmailErrorAlert.Title"),
      message: t("DuplicateEmailErrorAlert.Message", { email }),
      positiveText: t("DuplicateEmailErrorAlert.Button"),
    });
}
