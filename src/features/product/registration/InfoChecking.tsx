import { t } from "@/core/i18n/translator";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { DropRegistrationProfilePicture } from "./DropRegistrationProfilePicture";

export const InfoChecking = () => (
  <VStack testID="DROP_REGISTRATION_INFO_CHECKING" alignItems="center" gap="space-12">
    <DropRegistrationProfilePicture type="loading" />
    <Text variant="caption" color="text-fixed-light" textAlign="center">
      {t("Products.Drops.RegistrationInfo.Checking.Description")}
    </Text>
  </VStack>
);
