import { useEffect, useState } from "react";
import { useCurrentPageData } from "@/core/currentPage/context";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { ActionableSheet } from "@/shared/components/sheets/ActionableSheet";
import { Text } from "@/shared/components/text/Text";
import { getCopyForBiometryType, getIconNameForBiometryType, useDeviceBiometryType } from "../biometry";
import { usePasskeyRegistration } from "../usePasskeyRegistration";

interface Props {
  onShown: () => void;
  /** There is a passkey now, or the user wants none. */
  onDone: () => void;
}

/** Offers to add a passkey, named after what the user unlocks the phone with. */
export function PasskeyInvitation({ onShown, onDone }: Props) {
  const { supportedBiometryType } = useDeviceBiometryType();
  const { getPageType } = useCurrentPageData();
  const { registerPasskey } = usePasskeyRegistration({ pageType: getPageType() });
  const [isRegistering, setIsRegistering] = useState(false);
  const biometry = getCopyForBiometryType(supportedBiometryType);

  useEffect(onShown, [onShown]);

  const register = async () => {
    setIsRegistering(true);
    try {
      await registerPasskey();
      onDone();
    } catch {
      // The user has been told, and can try again.
      setIsRegistering(false);
    }
  };

  return (
    <ActionableSheet
      testID="passkey-registration-sheet"
      cta={{ text: t("Passkeys.Invitation.Add"), onPress: register, loading: isRegistering }}
      dismissCta={{ text: t("Passkeys.Invitation.NotNow"), onPress: onDone, variant: "borderlessUnbranded" }}
    >
      <Box alignItems="center" gap="space-8" paddingBottom="space-32">
        <Box
          padding="space-16"
          marginBottom="space-8"
          borderRadius="radius-max"
          backgroundColor="bg-fill-brand-secondary"
        >
          <Icon
            name={getIconNameForBiometryType(supportedBiometryType)}
            sizeInPixels={40}
            color="text-brand"
          />
        </Box>
        <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
          {biometry ? t("Passkeys.Invitation.TitleWith", { biometry }) : t("Passkeys.Invitation.Title")}
        </Text>
        <Text color="text-secondary" textAlign="center">
          {t("Passkeys.Invitation.Body")}
        </Text>
      </Box>
    </ActionableSheet>
  );
}
