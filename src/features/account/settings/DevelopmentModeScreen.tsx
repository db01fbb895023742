import { PageType } from "@/core/currentPage/pageType";
import { EXTERNAL_LINKS } from "@/core/endpoints";
import { t } from "@/core/i18n/translator";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { useAlert } from "@/shared/components/alert/useAlert";
import { SettingsItem, SettingsItemType } from "@/shared/components/forms/SettingsItem";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { useMinisDevModeStatus, useMinisDevModeUserSwitch } from "@/shop/minis/developerMode";
import { setRemoteMiniAppParamsCache, useOpenRemoteMiniFromCache } from "@/shop/minis/remoteMini";

/** For those who write minis: lets their phone run one from their computer. */
export function DevelopmentModeScreen() {
  const status = useMinisDevModeStatus();
  const userSwitch = useMinisDevModeUserSwitch();
  const { canOpenRemoteMini, openRemoteMini } = useOpenRemoteMiniFromCache();
  const openInAppLink = useOpenInAppLink();
  const { showAlert } = useAlert();
  const isAllowed = status === "enabled" || status === "user_disabled";

  const forgetMini = () =>
    showAlert({
      title: t("Account.Settings.DevelopmentMode.Forget.Title"),
      message: t("Account.Settings.DevelopmentMode.Forget.Message"),
      cancelText: t("Modals.Cancel"),
      destructiveText: t("Account.Settings.DevelopmentMode.Forget.Confirm"),
      onDestructive: () => setRemoteMiniAppParamsCache(null),
    });
  return (
    <ScrollableLayout
      screenName={PageType.AccountSettings}
      headerOptions={{ title: t("Account.Settings.DevelopmentMode.Title") }}
      contentContainerStyle={{ paddingTop: 16, gap: 24 }}
    >
      <SettingsItem
        type={SettingsItemType.toggle}
        id="switch"
        label={t("Account.Settings.DevelopmentMode.Switch")}
        description={
          isAllowed || status === "loading"
            ? t("Account.Settings.DevelopmentMode.SwitchDescription")
            : t("Account.Settings.DevelopmentMode.NotHere")
        }
        disabled={!isAllowed || !userSwitch.minisDevModeUserSwitchValueReady}
        toggled={isAllowed && userSwitch.minisDevModeUserSwitchValue === true}
        onPress={(_, isOn) => userSwitch.setMinisDevModeUserSwitchValue(isOn)}
      />
      {status === "enabled" && canOpenRemoteMini && (
        <>
          <SettingsItem
            type={SettingsItemType.section}
            id="open"
            label={t("Account.Settings.DevelopmentMode.Open")}
            onPress={() => openRemoteMini()}
          />
          <SettingsItem
            type={SettingsItemType.info}
            id="forget"
            label={t("Account.Settings.DevelopmentMode.Forget.Row")}
            onPress={forgetMini}
          />
        </>
      )}
      <SettingsItem
        type={SettingsItemType.section}
        id="documentation"
        label={t("Account.Settings.DevelopmentMode.Documentation")}
        onPress={() => void openInAppLink(EXTERNAL_LINKS.TOVO_MINIS_DOCS)}
      />
    </ScrollableLayout>
  );
}
