import { t } from "@/core/i18n/translator";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { type BuyerPicture, DropRegistrationProfilePicture } from "./DropRegistrationProfilePicture";

export const InfoPending = (picture: BuyerPicture) => (
  <VStack testID="DROP_REGISTRATION_INFO_PENDING" alignItems="center" gap="space-12">
    <DropRegistrationProfilePicture type="faded" {...picture} />
    <Text variant="sectionTitle" color="text-fixed-light" textAlign="center" accessibilityRole="header">
      {t("Products.Drops.RegistrationInfo.Pending.Title")}
    </Text>
    <Text variant="caption" color="text-fixed-light" textAlign="center">
      {t("Products.Drops.RegistrationInfo.Pending.Description")}
    </Text>
  </VStack>
);
