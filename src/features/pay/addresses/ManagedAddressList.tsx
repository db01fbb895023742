import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { ManagedAddress } from "./ManagedAddress";
import type { useWalletAddresses } from "./useWalletAddresses";

/** The shipping addresses in the wallet, to manage. */
export function ManagedAddressList({ addresses, error, refetch }: ReturnType<typeof useWalletAddresses>) {
  if (!addresses) {
    return error ? (
      <QueryErrorView refetch={refetch} />
    ) : (
      <PlaceholderBox height={56} borderRadius="radius-12" />
    );
  }
  if (!addresses.length) return <Text color="text-secondary">{t("Pay.Settings.NoAddresses")}</Text>;
  return (
    <Box>
      {addresses.map((payAddress) => (
        <ManagedAddress key={payAddress.id} payAddress={payAddress} />
      ))}
    </Box>
  );
}
