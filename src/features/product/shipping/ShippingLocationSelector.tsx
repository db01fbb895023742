import { t } from "@/core/i18n/translator";
import { useUserPayAddresses } from "@/features/pay/addresses/payAddresses";
import { Icon } from "@/shared/components/icons/Icon";
import { HIT_SLOP_10 } from "@/shared/components/layout/metrics";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { useChangeShippingAddress } from "./useChangeShippingAddress";

/** Says where the product would be sent, and changes it. */
export function ShippingLocationSelector() {
  const { preferredAddress } = useUserPayAddresses();
  const changeAddress = useChangeShippingAddress();
  const address = preferredAddress?.address;
  const noAddress = t("BuyerAddress.ShippingLocationCta.NoAddressLabel");
  // Some countries have no postal codes.
  const place = address ? (address.postalCode ?? address.city ?? address.address1 ?? "") : noAddress;
  return (
    <Touchable
      testID="shipping-location-selector"
      accessibilityRole="spinbutton"
      accessibilityLabel={
        address ? t("BuyerAddress.ShippingLocationCta.AddressAccessibilityLabel") : noAddress
      }
      accessibilityValue={address ? { text: place } : undefined}
      accessibilityHint={t("BuyerAddress.ShippingLocationCta.AccessibilityHint")}
      hitSlop={HIT_SLOP_10}
      onPress={changeAddress}
    >
      <HStack alignItems="center" gap="space-4">
        <Text variant="bodySmall" flexShrink={1}>
          <Text variant="bodySmallBold">{t("BuyerAddress.ShippingLocationCta.ShipTo")}</Text>
          {place}
        </Text>
        <Icon name="bold-down-chevron" size="m" />
      </HStack>
    </Touchable>
  );
}
