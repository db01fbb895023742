import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { useQuillet } from "@/analytics/useQuillet";
import { InteractionType } from "@/analytics/vocabulary";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { getSupportedBiometryTypeForAnalytics, useDeviceBiometryType } from "../biometry";

const ID = "account-login-passkeys-header-add-passkey";

interface Props {
  pageViewUuid: string;
  onAddPasskey: () => void;
}

export function PasskeySectionHeader({ pageViewUuid, onAddPasskey }: Props) {
  const { supportedBiometryType } = useDeviceBiometryType();
  const { reportEvent } = useQuillet();
  const biometry = getSupportedBiometryTypeForAnalytics(supportedBiometryType);

  const reportImpression = () =>
    reportEvent({
      type: "entity_recommendation_impressions",
      entityType: InteractionType.AccountLoginPasskeysHeaderImpression,
      entityId: biometry,
      sectionId: ID,
      pageType: PageType.AccountLogin,
      pageViewUuid,
      xPos: 0,
      yPos: 0,
    });
  const add = () => {
    reportEvent({
      type: "interaction",
      interactionType: InteractionType.AccountLoginPasskeysHeaderAddPasskeyTapped,
      interactionValue: biometry,
      pageType: PageType.AccountLogin,
    });
    onAddPasskey();
  };

  return (
    <TrackingPixel id={ID} onImpression={reportImpression}>
      <Box
        flexDirection="row"
        flexWrap="wrap"
        alignItems="center"
        justifyContent="space-between"
        gap="space-8"
        paddingHorizontal="screen-margin"
        paddingVertical="space-8"
      >
        <Text variant="subtitle" accessibilityRole="header" testID="header-title">
          {t("Account.AccountLogin.Passkeys.Title")}
        </Text>
        <Button
          variant="tertiary"
          size="m"
          text={t("Account.AccountLogin.Passkeys.Actions.Add")}
          onPress={add}
          testID="header-add"
        />
      </Box>
    </TrackingPixel>
  );
}
