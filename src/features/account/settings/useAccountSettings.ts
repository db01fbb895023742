import { useHasAccessToStaffScreen } from "@/core/flags/useHasAccessToStaffScreen";
import { t } from "@/core/i18n/translator";
import type { StackScreenName } from "@/navigation/stacks/registry";
import { useConnectedAccountsIntegrationNewUIEnabled } from "@/network/flags/useConnectedAccountsIntegrationNewUIEnabled";
import { useAuthentication } from "@/network/session/authentication";
import { useMinisDevModeStatus } from "@/shop/minis/developerMode";
import type { AccountListItem } from "./AccountListItemView";

interface AccountSetting extends AccountListItem {
  screen: StackScreenName;
  params?: object;
}

/** The rows of the settings, from the top down; one line each. A guest has only what needs no account. */
export function useAccountSettings() {
  const { isVerifiedUser, userPublicId } = useAuthentication();
  const isVerified = isVerifiedUser.value;
  const minisDevMode = useMinisDevModeStatus();
  const hasAllConnections = useConnectedAccountsIntegrationNewUIEnabled();
  const isStaff = useHasAccessToStaffScreen();
  const isForDevelopers = minisDevMode === "enabled" || minisDevMode === "user_disabled";

  const rows: (AccountSetting | false)[] = [
    isVerified && {
      screen: "Account.Profile",
      params: { handle: userPublicId.value },
      text: t("AccountV2.BuyerProfile.Title"),
      iconName: "profile-circle",
    },
    isVerified && { screen: "Account.Login", text: t("Account.Settings.Login"), iconName: "lock" },
    isVerified && {
      screen: "Account.Personalization",
      text: t("AccountV2.BuyerProfilePersonalization.Title"),
      iconName: "filter",
    },
    isVerified &&
      (hasAllConnections
        ? {
            screen: "Account.Connections",
            text: t("AccountV2.Settings.ConnectionsView.Title"),
            iconName: "link",
          }
        : {
            screen: "ProgressiveOnboarding.AutoImportOrdersProfile",
            text: t("ProgressiveOnboarding.AutoImportOrdersProfile.Title"),
            iconName: "email",
          }),
    isVerified && { screen: "PaySettings", text: t("Account.Settings.Payment"), iconName: "credit-card" },
    { screen: "Notifications.Settings", text: t("Notifications.Settings.Title"), iconName: "bell" },
    { screen: "Account.Currency", text: t("Account.Settings.Currency"), iconName: "dollar" },
    { screen: "Account.Appearance", text: t("Account.Settings.Appearance.Title"), iconName: "palette" },
    { screen: "Account.Privacy", text: t("Account.DataPrivacy.Title"), iconName: "privacy-shield" },
    isVerified && { screen: "Account.Pass", text: t("Account.Settings.Pass"), iconName: "tovo-qr-code" },
    { screen: "Account.Minis", text: t("Account.MinisList.Title"), iconName: "minis" },
    { screen: "Account.Support", text: t("Account.AccountSupport.Title"), iconName: "help" },
    isForDevelopers && {
      screen: "Account.DevelopmentMode",
      text: t("Account.Settings.DevelopmentMode.Title"),
      iconName: "development",
    },
    isStaff && { screen: "Staff.Settings", text: t("Account.Settings.Staff"), iconName: "settings" },
  ];
  return rows.filter((row) => row !== false);
}
