import { t } from "@/core/i18n/translator";
import type { AlertParams } from "@/shared/components/alert/AlertBox";

/** For who picked another account than the mailbox that is to be connected again. */
export const getNonAutomatableEmailAlert = (email: string): AlertParams => ({
  testID: "NON_AUTOMATABLE_EMAIL_ERROR",
  title: t("Account.AccountDetails.NonAutomatableEmailError.Title"),
  message: t("Account.AccountDetails.NonAutomatableEmailError.Message", { email }),
  positiveText: t("Account.AccountDetails.NonAutomatableEmailError.Button"),
});
