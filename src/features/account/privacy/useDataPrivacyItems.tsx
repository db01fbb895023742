import { useApolloClient } from "@apollo/client/react";
import type { ReactNode } from "react";
import { useDataPrivacySettings } from "@/analytics/consent";
import { ADS_OPT_OUT_URL, EXTERNAL_LINKS } from "@/core/endpoints";
import { LEARN_MORE_SHOPPING_ACTIVITY_SYNC } from "@/core/helpLinks";
import { i18nWithReact } from "@/core/i18n/i18nWithReact";
import { t } from "@/core/i18n/translator";
import { filterDefined } from "@/core/lib/defined";
import { useOnAppActivate } from "@/platform/appState";
import { SettingsItemType } from "@/shared/components/forms/SettingsItem";
import { useOpenInAppLink } from "@/shared/components/in-app-link/useOpenInAppLink";
import { PressableText } from "@/shared/components/text/PressableText";
import { useToast } from "@/shared/components/toast/useToast";
import { refreshConsent } from "./savePrivacy";

export type DataPrivacyItem =
  | {
      type: SettingsItemType.toggle;
      title: string;
      description: ReactNode;
      /** The description for those who can't see its link, which they find below the row. */
      accessibilityHint: string;
      descriptionLink: ReactNode;
      toggled: boolean;
      onTapHandler: (isOn: boolean) => Promise<void>;
    }
  | {
      type: SettingsItemType.section;
      title: string;
      description?: string;
      onTapHandler: () => void;
    };

/** What the user can decide about their data, once it is known how it stands. */
export function useDataPrivacyItems(): DataPrivacyItem[] {
  const client = useApolloClient();
  const { dataSharingOptOutStatus, shoppingActivitySyncStatus, setShoppingActivitySyncStatus } =
    useDataPrivacySettings();
  const openInAppLink = useOpenInAppLink();
  const { showErrorWithNetworkCheck } = useToast();
  // Some phones show the privacy site in another app.
  useOnAppActivate(() => void refreshConsent(client));

  const learnMore = (
    <PressableText
      variant="caption"
      color="text-brand"
      // In a browser the row takes all touches within it.
      style={{ pointerEvents: "auto" }}
      onPress={() => void openInAppLink(LEARN_MORE_SHOPPING_ACTIVITY_SYNC)}
    >
      {t("Account.DataPrivacy.ActivitySync.LearnMore")}
    </PressableText>
  );

  const items: (DataPrivacyItem | undefined)[] = [
    shoppingActivitySyncStatus
      ? {
          type: SettingsItemType.toggle,
          title: t("Account.DataPrivacy.ActivitySync.Title"),
          description: i18nWithReact("Account.DataPrivacy.ActivitySync.DescriptionWithLink", { learnMore }),
          accessibilityHint: t("Account.DataPrivacy.ActivitySync.Description"),
          descriptionLink: learnMore,
          toggled: shoppingActivitySyncStatus === "ENABLED",
          async onTapHandler(isOn) {
            if (!(await setShoppingActivitySyncStatus(isOn))) showErrorWithNetworkCheck();
          },
        }
      : undefined,
    {
      type: SettingsItemType.section,
      title: t("Account.DataPrivacy.AdsSharing.Title"),
      description: t(`Account.DataPrivacy.AdsSharing.${dataSharingOptOutStatus ? "OptedOut" : "Shared"}`),
      onTapHandler: () => void openInAppLink(ADS_OPT_OUT_URL, () => void refreshConsent(client)),
    },
    {
      type: SettingsItemType.section,
      title: t("Account.DataPrivacy.Policy"),
      onTapHandler: () => void openInAppLink(EXTERNAL_LINKS.PRIVACY_POLICY),
    },
  ];
  return filterDefined(items);
}
