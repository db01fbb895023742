import { bugsnag, Warning } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { useMutation } from "@/network/hooks/useMutation";
import { useAuthentication } from "@/network/session/authentication";
import { emitSignOutSignal } from "@/network/tokens/signOutSignal";
import { useAlert } from "@/shared/components/alert/useAlert";
import { TovoSpinner } from "@/shared/components/buttons/Spinner";
import { Divider } from "@/shared/components/layout/Divider";
import { ListRow } from "@/shared/components/lists/ListRow";
import { useToast } from "@/shared/components/toast/useToast";
import { UserLogoutAllSessionsDocument } from "./login.generated";

/** Ends the user's sessions on every device, this one among them. */
export function LogOutEverywhere() {
  const { isVerifiedUser } = useAuthentication();
  const { showAlert } = useAlert();
  const { showErrorWithNetworkCheck } = useToast();
  const [logOutAllSessions, { loading }] = useMutation(UserLogoutAllSessionsDocument);

  const logOut = async () => {
    try {
      const { data } = await logOutAllSessions();
      if (data?.userLogoutAllSessions?.success) return emitSignOutSignal();
    } catch (error) {
      const cause = JSON.stringify({ message: error instanceof Error ? error.message : String(error) });
      bugsnag.warn(new Warning(`Error logging out all sessions: ${cause}`, { cause: error }));
    }
    showErrorWithNetworkCheck();
  };

  // A guest has nothing to come back with.
  if (!isVerifiedUser.value) return null;
  return (
    <>
      <Divider variant="section_divider" marginVertical="space-16" />
      <ListRow
        text={t("Account.AccountLogin.LogOutEverywhere.Row")}
        subtext={t("Account.AccountLogin.LogOutEverywhere.Explanation")}
        textColor="text-critical"
        disabled={loading}
        rightElement={loading && <TovoSpinner />}
        onPress={() =>
          showAlert({
            title: t("Account.AccountLogin.LogOutEverywhere.Title"),
            message: t("Account.AccountLogin.LogOutEverywhere.Message"),
            cancelText: t("Modals.Cancel"),
            destructiveText: t("Account.AccountLogin.LogOutEverywhere.Confirm"),
            onDestructive: logOut,
          })
        }
      />
    </>
  );
}
