import { t } from "@/core/i18n/translator";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

/** In the place of a person who was deleted, perhaps on another device. */
export const BuyerProfileNotFound = () => (
  <VStack
    flexGrow={1}
    alignItems="center"
    justifyContent="center"
    gap="space-36"
    paddingHorizontal="screen-margin"
  >
    <Text variant="sectionTitle" textAlign="center">
      {t("AccountV2.BuyerProfilePersonalization.ProfileNotFound")}
    </Text>
  </VStack>
);
