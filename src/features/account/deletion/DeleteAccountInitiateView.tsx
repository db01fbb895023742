import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  onDeleteUser: () => void;
  onCancel: () => void;
}

/** What is lost with the account, and the last chance to keep it. */
export const DeleteAccountInitiateView = ({ onDeleteUser, onCancel }: Props) => (
  <VStack gap="space-32">
    <VStack gap="space-12">
      <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
        {t("Account.AccountDeletion.Initiate.Title")}
      </Text>
      <Text variant="bodyLarge" color="text-secondary" textAlign="center">
        {t("Account.AccountDeletion.Initiate.Description")}
      </Text>
    </VStack>
    <VStack gap="space-8">
      <Button
        size="l"
        variant="dangerous"
        text={t("Account.AccountDeletion.Initiate.Delete")}
        onPress={onDeleteUser}
      />
      <Button
        size="l"
        variant="secondary"
        text={t("Account.AccountDeletion.Initiate.Cancel")}
        onPress={onCancel}
      />
    </VStack>
  </VStack>
);
