import { type ReactNode, useState } from "react";
import { FlatList } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { PackagePicture } from "@/shop/orders/PackagePicture";
import { formatSimpleAddress } from "./formatAddress";
import { useUserPayAddresses } from "./payAddresses";
import type { PayAddressFragment } from "./payAddresses.generated";

interface Props {
  /** Null while nobody knows them. */
  addresses: readonly PayAddressFragment[] | null;
  selectedAddressId?: string;
  onAddressChange?: (id: string) => void;
  /** Leads to a new address. */
  onNavigate?: () => void;
  /** Below the last row, such as the room for what lies over the list. */
  footer?: ReactNode;
}

/** The wallet's addresses in a sheet, one of them chosen. */
export function AddressListView({
  addresses,
  selectedAddressId,
  onAddressChange,
  onNavigate,
  footer,
}: Props) {
  const { spacing } = useTheme();
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return (
    <FlatList
      data={addresses ?? []}
      // Where all is in view, a swipe is for the sheet.
      scrollEnabled={Math.ceil(contentHeight) > Math.ceil(height)}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      onContentSizeChange={(_, measured) => setContentHeight(measured)}
      keyExtractor={({ id }) => id}
      accessibilityRole="radiogroup"
      bounces={false}
      renderItem={({ item }) => (
        <AddressRow
          {...item}
          selected={item.id === selectedAddressId}
          onPress={() => item.id !== selectedAddressId && onAddressChange?.(item.id)}
        />
      )}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={addresses ? <NoAddresses onAddAddress={onNavigate} /> : <UnknownAddresses />}
      ListFooterComponent={
        <>
          {!!addresses?.length && onNavigate && <AddAddressRow onPress={onNavigate} />}
          {footer}
        </>
      }
      contentContainerStyle={{ paddingHorizontal: spacing["screen-margin"] }}
    />
  );
}

const Separator = () => <Box height={8} />;

function AddressRow({
  address,
  selected,
  onPress,
}: PayAddressFragment & { selected: boolean; onPress: () => void }) {
  const { addressLine1, addressLine2 } = formatSimpleAddress(address ?? {});
  return (
    <SelectorRow
      label={[addressLine1, addressLine2].filter(Boolean).join("\n")}
      subLabel={[address?.firstName, address?.lastName].filter(Boolean).join(" ")}
      selected={selected}
      onPress={onPress}
    />
  );
}

const AddAddressRow = ({ onPress }: { onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={{ marginTop: 8 }}>
    <HStack
      alignItems="center"
      gap="space-12"
      padding="space-12"
      borderRadius="radius-12"
      backgroundColor="bg-fill-secondary"
    >
      <Icon name="plus-sign" size="xl" />
      <Box flex={1}>
        <Text>{t("BuyerAddress.AddAddress")}</Text>
      </Box>
    </HStack>
  </Touchable>
);

const NoAddresses = ({ onAddAddress }: { onAddAddress?: () => void }) => (
  <VStack alignItems="center" gap="space-8" paddingVertical="space-16">
    <PackagePicture size={190} borderRadius="radius-28" />
    <Text variant="subtitle" textAlign="center">
      {t("BuyerAddress.EmptyState.Title")}
    </Text>
    <Text variant="bodySmall" color="text-tertiary" textAlign="center">
      {t("BuyerAddress.EmptyState.Description")}
    </Text>
    {onAddAddress && (
      <Touchable accessibilityRole="button" onPress={onAddAddress}>
        <HStack alignItems="center" gap="space-16" margin="space-16">
          <Icon name="plus-sign" size="xl" color="text-brand" />
          <Text variant="buttonLarge" color="text-brand">
            {t("BuyerAddress.AddAddress")}
          </Text>
        </HStack>
      </Touchable>
    )}
  </VStack>
);

/** They are on their way, or the wallet didn't answer. */
function UnknownAddresses() {
  const { loading, fetchPayAddresses } = useUserPayAddresses();
  return loading ? (
    <PlaceholderBox height={72} borderRadius="radius-12" />
  ) : (
    <QueryErrorView refetch={fetchPayAddresses} />
  );
}
