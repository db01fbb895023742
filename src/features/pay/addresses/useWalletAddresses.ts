import { useEventBusConsumer } from "@/core/eventBus";
import { useQuery } from "@/network/hooks/useQuery";
import { PayAddressesDocument } from "./payAddresses.generated";

/** The shipping addresses in the wallet, asked for anew: guests who have bought something have some too. */
export function useWalletAddresses() {
  const { data, error, refetch } = useQuery(PayAddressesDocument, {
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  useEventBusConsumer({
    eventIds: ["pay_address_added", "pay_preferred_address_updated"],
    observer: () => void refetch().catch(() => undefined),
  });
  return { addresses: data && (data.payAddresses?.nodes ?? []), error, refetch };
}
