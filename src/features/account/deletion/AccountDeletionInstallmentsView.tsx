/*
 * Tells the user, under a centred header, that installments stand in the way of deleting the
 * account, and offers one button towards them. It holds no state and does no navigation itself.
 */
import { t } from "@/core/i18n/translator";
import { Button } from "@/shared/components/buttons/Button";
import { VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

/** Why the account can't be deleted yet. */
export const AccountDeletionInstallmentsView = ({
  onViewInstallments,
}: {
  /**
   * Called on each press of the button; where it leads is up to the parent.
   */
  onViewInstallments: () => void;
}) => (
  <VStack gap="space-32" alignItems="center">
    <VStack gap="space-12">
      <Text variant="sectionTitle" textAlign="center" accessibilityRole="header">
        {t("Account.AccountDeletion.Installments.Header")}
      </Text>
      <Text variant="bodyLarge" color="text-secondary" textAlign="center">
        {t("Account.AccountDeletion.Installments.Description")}
      </Text>
    </VStack>
    <Button
      size="l"
      text={t("Account.AccountDeletion.Installments.Action")}
      onPress={onViewInstallments}
      testID="ACCOUNT_DELETION_INSTALLMENTS_ACTION"
    />
  </VStack>
);
