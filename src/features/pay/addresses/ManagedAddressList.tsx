import { useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { useQuery } from "@/network/hooks/useQuery";
import { Box } from "@/shared/components/box/Box";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { ManagedAddress } from "./ManagedAddress";
import { PayAddressesDocument } from "./payAddresses.generated";

/** The shipping addresses in the wallet. It asks for them itself: guests who have bought something have some too. */
export function ManagedAddressList() {
  const { data, error, refetch } = useQuery(PayAddressesDocument, {
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventIds: ["pay_address_added", "pay_preferred_address_updated"],
    observer: () => void refetch().catch(() => undefined),
  });
  if (!data) {
    return error ? (
      <QueryErrorView refetch={refetch} />
    ) : (
      <PlaceholderBox height={56} borderRadius="radius-12" />
    );
  }
  const addresses = data.payAddresses?.nodes ?? [];
  if (!addresses.length) return <Text color="text-secondary">{t("Pay.Settings.NoAddresses")}</Text>;
  return (
    <Box>
      {addresses.map((payAddress) => (
        <ManagedAddress key={payAddress.id} payAddress={payAddress} />
      ))}
    </Box>
  );
}
