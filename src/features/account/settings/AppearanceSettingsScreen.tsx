import { useState } from "react";
import { StyleSheet } from "react-native";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { usePersistedState } from "@/core/storage/usePersistedState";
import { ScrollableLayout } from "@/navigation/chrome/ScrollableLayout";
import { SettingsItem, SettingsItemType } from "@/shared/components/forms/SettingsItem";
import { Portal } from "@/shared/components/portal/Portal";
import { OUTER_CONTAINER } from "@/shared/components/portal/portalSignals";
import { ConfettiView } from "@/shared/components/small-views/ConfettiView";

export function AppearanceSettingsScreen() {
  const [hasConfetti, setConfetti] = usePersistedState("confettiEnabled", { defaultValue: true });
  const [isPreviewed, setPreviewed] = useState(false);
  return (
    <ScrollableLayout
      screenName={PageType.AppearanceSettings}
      headerOptions={{ title: t("Account.Settings.Appearance.Title") }}
      contentContainerStyle={{ paddingTop: 16 }}
    >
      <SettingsItem
        type={SettingsItemType.toggle}
        id="confetti"
        label={t("Account.Settings.Confetti")}
        description={t("Account.Settings.ConfettiDescription")}
        toggled={hasConfetti !== false}
        toggleTestID="CONFETTI_SWITCH"
        onPress={(_, isOn) => {
          setPreviewed(isOn);
          setConfetti(isOn);
        }}
      />
      {isPreviewed && (
        <Portal into={OUTER_CONTAINER}>
          <ConfettiView style={StyleSheet.absoluteFill} />
        </Portal>
      )}
    </ScrollableLayout>
  );
}
