import { t } from "@/core/i18n/translator";
import { useActions } from "@/core/state/hooks";
import { useAlert } from "@/shared/components/alert/useAlert";
import {
  getOutlookAccessToken,
  signInWithMicrosoftAndGetAccessToken,
  WRONG_EMAIL,
} from "./outlookAccessToken";

/** Gives what opens an Outlook mailbox on this phone, and asks the user to sign in where it has to. */
export function useGetOutlookAccessToken() {
  const { showAlert } = useAlert();
  return useActions(() => ({
    async getToken(email: string | undefined): Promise<string | null | undefined> {
      if (!email) return;
      try {
        return (await getOutlookAccessToken(email)) ?? (await signInWithMicrosoftAndGetAccessToken(email));
      } catch (error) {
        // The caller says that the mailbox can't be read; only this the user can put right.
        if (!String(error).includes(WRONG_EMAIL)) return;
        showAlert({
          testID: "OUTLOOK_SIGN_IN_WITH_WRONG_EMAIL",
          title: t("OutlookSignInWithWrongEmailAlert.Title"),
          message: t("OutlookSignInWithWrongEmailAlert.Message", { email }),
          positiveText: "Ok",
        });
      }
    },
  })).send.getToken;
}
