import { t } from "@/core/i18n/translator";
import { formatAddress, type PostalAddress } from "@/features/pay/addresses/formatAddress";
import { Box } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  address: PostalAddress;
  /** What a press does: change the address, or take it. */
  buttonStyle: "edit" | "chevron";
  onPress: () => void;
}

/** An address in two lines, to press. */
export function AddressPreview({ address, buttonStyle, onPress }: Props) {
  const { addressLine1, addressLine2 } = formatAddress(address);
  const { flexDirection, adjustableLayout } = useTextScaleSettings();
  const scale = adjustableLayout({ standard: 1, atVeryLargeTextScales: 2 });
  return (
    <Touchable accessibilityRole="button" onPress={onPress}>
      <Box
        flexDirection={flexDirection}
        alignItems={flexDirection === "row" ? "center" : "flex-start"}
        gap="space-12"
        padding="space-16"
        borderRadius="radius-12"
        backgroundColor="bg-fill-secondary"
      >
        <Icon name="map-pin-filled" sizeInPixels={20 * scale} />
        <Box flexGrow={1} flexShrink={1}>
          <Text>{addressLine1}</Text>
          <Text variant="bodySmall" color="text-secondary">
            {addressLine2}
          </Text>
        </Box>
        {buttonStyle === "edit" ? (
          <Text variant="bodyTitleSmall" color="text-brand">
            {t("Checkout.Edit")}
          </Text>
        ) : (
          <Icon name="bold-right-chevron" sizeInPixels={24 * scale} color="text-secondary" />
        )}
      </Box>
    </Touchable>
  );
}

/** Offers the address that the user's orders went to before. */
export const SuggestedAddressPreview = (props: Pick<Props, "address" | "onPress">) => (
  <Box gap="space-8" paddingTop="space-8">
    <Text variant="bodyTitleSmall" color="text-secondary">
      {t("Checkout.Address.SuggestedAddressTitleCheckoutV3")}
    </Text>
    <AddressPreview {...props} buttonStyle="chevron" />
  </Box>
);
