import { t } from "@/core/i18n/translator";
import { AddressForm } from "@/features/checkout/address/AddressForm";
import { formatAddress } from "@/features/pay/addresses/formatAddress";
import { Box } from "@/shared/components/box/Box";
import { Button } from "@/shared/components/buttons/Button";
import { Checkbox } from "@/shared/components/forms/Checkbox";
import { Text } from "@/shared/components/text/Text";
import type { useAddCardForm } from "./useAddCardForm";

type Props = ReturnType<typeof useAddCardForm>["billing"] & { saveText: string };

/** Where a new card's bills go, and the button that saves both. */
export const BillingAddress = ({
  shippingAddress,
  isSameAddress,
  setSameAddress,
  form,
  isSaving,
  save,
  saveText,
}: Props) => (
  <>
    <Text variant="subtitle" accessibilityRole="header" marginTop="space-8">
      {t("Pay.AddPaymentCard.BillingAddressTitle")}
    </Text>
    {shippingAddress && (
      <Checkbox
        label={t("Pay.AddPaymentCard.SameAsShipping")}
        checked={isSameAddress}
        disabled={isSaving}
        onChange={setSameAddress}
      />
    )}
    {isSameAddress && shippingAddress ? (
      <Text color="text-secondary">{Object.values(formatAddress(shippingAddress)).join("\n")}</Text>
    ) : (
      <AddressForm {...form} />
    )}
    <Box paddingTop="space-8">
      <Button size="l" text={saveText} loading={isSaving} onPress={save} />
    </Box>
  </>
);
