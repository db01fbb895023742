import { t } from "@/core/i18n/translator";
import { Badge } from "@/shared/components/badge/Badge";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Icon } from "@/shared/components/icons/Icon";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { formatSimpleAddress } from "./formatAddress";
import type { PayAddressFragment } from "./payAddresses.generated";

interface Props extends Omit<BoxProps, "children"> {
  payAddress: PayAddressFragment;
  onPress: (payAddress: PayAddressFragment) => void;
}

/** One of the wallet's addresses, to press. */
export function ShippingAddressItem({ payAddress, onPress, ...layout }: Props) {
  const { address, userPreferred } = payAddress;
  const name = [address?.firstName, address?.lastName].filter(Boolean).join(" ");
  const { addressLine1, addressLine2 } = formatSimpleAddress(address ?? {});
  const { isAccessibleFontScale } = useTextScaleSettings();
  const badge = userPreferred && (
    <Box testID="pay-address-default-badge" alignItems="flex-start">
      <Badge variant="default" text={t("Pay.ManageShippingAddress.DefaultLabel")} />
    </Box>
  );
  return (
    <Touchable accessibilityRole="button" isListItem onPress={() => onPress(payAddress)}>
      <Box flexDirection="row" alignItems="center" gap="space-12" paddingVertical="space-12" {...layout}>
        <Box flex={1}>
          {!!name && <Text variant="bodyTitleSmall">{name}</Text>}
          {[addressLine1, addressLine2].map(
            (line) =>
              !!line && (
                <Text key={line} variant="bodySmall" color="text-secondary">
                  {line}
                </Text>
              ),
          )}
          {isAccessibleFontScale && badge}
        </Box>
        {!isAccessibleFontScale && badge}
        <Icon name="bold-right-chevron" size="xl" color="text-secondary" />
      </Box>
    </Touchable>
  );
}
