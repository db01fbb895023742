import { t } from "@/core/i18n/translator";
import { isGmail, isOutlook } from "@/network/session/accounts";
import type { IconName } from "@/shared/components/icons/types";

export interface AccountCardType {
  name: "tovo" | "gmail" | "outlook";
  iconName: IconName;
  /** Of the icon, in points. */
  size: number;
  title: string;
  /** Empty for the app's own accounts, which don't lapse. */
  reconnectText: string;
}

const textOf = (name: string) => t(`ProgressiveOnboarding.AutoImportOrdersProfile.${name}`);

/** How an account is shown: by whose mailbox it is, or as one of the app's own. */
export function accountCardTypeOf(account: { __typename?: string }): AccountCardType {
  if (isGmail(account)) {
    return {
      name: "gmail",
      iconName: "google-logo-colored",
      size: 20,
      title: textOf("AccountNames.GmailInbox"),
      reconnectText: textOf("ReconnectGmailCTA"),
    };
  }
  if (isOutlook(account)) {
    return {
      name: "outlook",
      iconName: "outlook-logo",
      size: 20,
      title: textOf("AccountNames.OutlookInbox"),
      reconnectText: textOf("ReconnectOutlookCTA"),
    };
  }
  return {
    name: "tovo",
    iconName: "tovo-boxed-logo",
    size: 26,
    title: textOf("AccountNames.Tovo"),
    reconnectText: "",
  };
}
