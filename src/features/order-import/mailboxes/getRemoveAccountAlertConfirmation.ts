import type { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { isGmail, isOutlook } from "@/network/session/accounts";
import type { AlertParams } from "@/shared/components/alert/AlertBox";
import type { useToast } from "@/shared/components/toast/useToast";
import { type ConnectedAccount, emailOf } from "./connectedAccounts";
import type { useRemoveAccount } from "./useRemoveAccount";

interface Actions {
  removeAccount: ReturnType<typeof useRemoveAccount>;
  toast: Pick<ReturnType<typeof useToast>, "showInfo" | "showErrorWithNetworkCheck">;
}

const {
  AccountRemoved,
  AccountRemovedFailed,
  ProgressiveOnboardingAutoImportProfileGmailRemove: GmailRemoved,
  ProgressiveOnboardingAutoImportProfileGmailRemoveFailed: GmailRemoveFailed,
  ProgressiveOnboardingAutoImportProfileOutlookRemove: OutlookRemoved,
  ProgressiveOnboardingAutoImportProfileOutlookRemoveFailed: OutlookRemoveFailed,
} = InteractionType;

/** Asks before an account is disconnected, does it, and tells the user how that went. */
export function getRemoveAccountAlertConfirmation(
  account: ConnectedAccount,
  { removeAccount, toast }: Actions,
  reportEvent: ReturnType<typeof useQuillet>["reportEvent"],
): AlertParams {
  const report = (interactionType: InteractionType) =>
    reportEvent({ type: "interaction", interactionType, pageType: PageType.AccountSettings });

  const remove = async () => {
    const isRemoved = await removeAccount(account);
    if (isRemoved) toast.showInfo(t("Account.AccountDetails.AccountRemoved"));
    else toast.showErrorWithNetworkCheck();
    report(isRemoved ? AccountRemoved : AccountRemovedFailed);
    if (isGmail(account)) report(isRemoved ? GmailRemoved : GmailRemoveFailed);
    if (isOutlook(account)) report(isRemoved ? OutlookRemoved : OutlookRemoveFailed);
  };

  const textOf = (name: string) =>
    t(`Account.AccountDetails.RemoveAccountAlert.${name}`, { email: emailOf(account) });
  return {
    testID: "REMOVE_ACCOUNT_ALERT",
    title: textOf("Title"),
    message: textOf("Message"),
    cancelText: textOf("Cancel"),
    destructiveText: textOf("Destructive"),
    onDestructive: () => void remove(),
  };
}
