import type { ReactNode } from "react";
import { FlatList } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { SelectorRow } from "@/shared/components/forms/SelectorRow";
import { Icon } from "@/shared/components/icons/Icon";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { formatSimpleAddress } from "./formatAddress";
import type { PayAddressFragment } from "./payAddresses.generated";

interface Props {
  addresses: readonly PayAddressFragment[];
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
  return (
    <FlatList
      data={addresses}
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
      ListEmptyComponent={<NoAddresses onAddAddress={onNavigate} />}
      ListFooterComponent={
        <>
          {addresses.length > 0 && onNavigate && <AddAddress onPress={onNavigate} />}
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

const AddAddress = ({ onPress }: { onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={onPress}>
    <HStack alignItems="center" gap="space-12" paddingVertical="space-16">
      <Icon name="plus-sign" size="xl" />
      <Text>{t("BuyerAddress.AddAddress")}</Text>
    </HStack>
  </Touchable>
);

const NoAddresses = ({ onAddAddress }: { onAddAddress?: () => void }) => (
  <VStack alignItems="center" gap="space-8" paddingVertical="space-32">
    <Text variant="subtitle" textAlign="center">
      {t("BuyerAddress.EmptyState.Title")}
    </Text>
    <Text variant="bodySmall" color="text-tertiary" textAlign="center">
      {t("BuyerAddress.EmptyState.Description")}
    </Text>
    {onAddAddress && <AddAddress onPress={onAddAddress} />}
  </VStack>
);
