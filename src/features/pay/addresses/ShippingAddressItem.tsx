import { useState } from "react";
import { t } from "@/core/i18n/translator";
import { useAlert } from "@/shared/components/alert/useAlert";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Text } from "@/shared/components/text/Text";
import { useToast } from "@/shared/components/toast/useToast";
import { formatAddress } from "./formatAddress";
import { useUserPayAddresses } from "./payAddresses";
import type { PayAddressFragment } from "./payAddresses.generated";

/** One of the wallet's addresses, with what can be done with it. */
export function ShippingAddressItem({ item: { id, address, userPreferred } }: { item: PayAddressFragment }) {
  const { updatePreferredAddress, deletePayAddress } = useUserPayAddresses();
  const { showErrorWithNetworkCheck } = useToast();
  const { showAlert } = useAlert();
  const [isUpdating, setUpdating] = useState(false);
  const { addressLine1, addressLine2 } = formatAddress(address ?? {});

  const makeDefault = async () => {
    setUpdating(true);
    await updatePreferredAddress(id).catch(() => showErrorWithNetworkCheck());
    setUpdating(false);
  };
  const askToDelete = () =>
    showAlert({
      title: t("Pay.Settings.DeleteTitle"),
      message: addressLine1,
      cancelText: t("Pay.Settings.Cancel"),
      destructiveText: t("Pay.Settings.Delete"),
      onDestructive: () => void deletePayAddress(id).catch(() => showErrorWithNetworkCheck()),
    });

  return (
    <Box gap="space-8" paddingVertical="space-8">
      <Box>
        <Text>{addressLine1}</Text>
        <Text color="text-secondary">{addressLine2}</Text>
      </Box>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="space-8">
        {userPreferred ? (
          <Text variant="bodyTitleSmall">{t("Pay.Settings.Default")}</Text>
        ) : (
          <Button
            size="s"
            variant="tertiary"
            text={t("Pay.Settings.MakeDefault")}
            accessibilityHint={addressLine1}
            loading={isUpdating}
            onPress={makeDefault}
          />
        )}
        <Button
          size="s"
          variant="tertiary"
          text={t("Pay.Settings.Delete")}
          accessibilityHint={addressLine1}
          onPress={askToDelete}
        />
      </Box>
    </Box>
  );
}
