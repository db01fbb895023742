import type { MailingAddressInput } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { formatAddress } from "@/features/pay/addresses/formatAddress";
import { Checkbox } from "@/shared/components/forms/Checkbox";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";

interface Props {
  shippingAddress: MailingAddressInput;
  usingShippingAddress: boolean;
  toggleUsingShippingAddress: (usesIt: boolean) => void;
}

/** A card's bills go where orders go, unless the user says otherwise. */
export function MatchShippingAddressCheckbox({
  shippingAddress,
  usingShippingAddress,
  toggleUsingShippingAddress,
}: Props) {
  const { adjustableLayout } = useTextScaleSettings();
  const message = t("Checkout.AddBillingAddress.SameAsShippingAddress");
  const preview = Object.values(formatAddress(shippingAddress)).filter(Boolean).join(", ");
  return (
    <Checkbox
      alignItems="flex-start"
      label={usingShippingAddress ? `${message}, ${preview}` : message}
      CustomLabel={
        <>
          <Text>{message}</Text>
          {usingShippingAddress && (
            <Text variant="bodySmall" color="text-secondary">
              {preview}
            </Text>
          )}
        </>
      }
      checked={usingShippingAddress}
      onChange={toggleUsingShippingAddress}
      scale={adjustableLayout({ standard: 1, atVeryLargeTextScales: 2 })}
    />
  );
}
