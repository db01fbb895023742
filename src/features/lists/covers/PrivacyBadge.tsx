import { t } from "@/core/i18n/translator";
import { BadgeIcon } from "@/shared/components/badge/BadgeIcon";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

/** Marks a list that only its members see. */
export const PrivacyBadge = () => (
  <HStack alignItems="center" gap="space-2">
    <BadgeIcon iconName="lock-filled" color="text-tertiary" />
    <Text variant="badge" color="text-tertiary">
      {t("ProductLists.PrivacyBadge.Text")}
    </Text>
  </HStack>
);
