import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { emitSignOutSignal } from "@/network/tokens/signOutSignal";
import { useAlert } from "@/shared/components/alert/useAlert";
import { Divider } from "@/shared/components/layout/Divider";
import { ListRow } from "@/shared/components/lists/ListRow";
import { AccountListItemView } from "./AccountListItemView";
import { useAccountSettings } from "./useAccountSettings";

/** The way to all that the user can set. */
export function AccountSettingsScreen() {
  const navigation = useTovoNavigation();
  return (
    <ScrollableLayout
      screenName={PageType.AccountSettings}
      headerOptions={{ title: t("Account.Settings.Title") }}
      contentContainerStyle={{ paddingTop: 5, paddingHorizontal: 16 }}
    >
      {useAccountSettings().map(({ screen, params, ...item }) => (
        <AccountListItemView
          key={screen}
          item={{ rightIconName: "right-chevron", ...item }}
          onPressItem={() => navigation.navigate(screen, params)}
        />
      ))}
      <WaysOut />
    </ScrollableLayout>
  );
}

function WaysOut() {
  const navigation = useTovoNavigation();
  const { isVerifiedUser } = useAuthentication();
  const { showAlert } = useAlert();
  // A guest has nothing to come back with.
  if (!isVerifiedUser.value) return null;
  return (
    <>
      <Divider variant="section_divider" marginVertical="space-16" />
      <ListRow
        hideGutters
        text={t("Account.Settings.LogOut.Row")}
        onPress={() =>
          showAlert({
            title: t("Account.Settings.LogOut.Title"),
            message: t("Account.Settings.LogOut.Message"),
            cancelText: t("Modals.Cancel"),
            destructiveText: t("Account.Settings.LogOut.Row"),
            onDestructive: emitSignOutSignal,
          })
        }
      />
      <ListRow
        hideGutters
        text={t("Account.AccountDeletion.Initiate.Delete")}
        textColor="text-critical"
        onPress={() => navigation.navigate("Modals", { screen: "Account.Delete" })}
      />
    </>
  );
}
