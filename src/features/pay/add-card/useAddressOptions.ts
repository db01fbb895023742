import type { MailingAddressInput } from "@app/schema";
import { mapAddressToAddressInput } from "@/features/pay/addresses/formatAddress";
import { useWalletAddresses } from "@/features/pay/addresses/useWalletAddresses";

/** An address that the user has given before. */
export interface AddressOption {
  id: string;
  address: MailingAddressInput;
}

/** The wallet's addresses, to send a card's bills to: first where orders go. */
export function useAddressOptions() {
  const { addresses, error } = useWalletAddresses();
  const addressOptions = [...(addresses ?? [])]
    .sort((one, other) => Number(other.userPreferred) - Number(one.userPreferred))
    .flatMap(({ id, address }): AddressOption[] => {
      const input = address && mapAddressToAddressInput(address);
      return input ? [{ id, address: input }] : [];
    });
  return { addressOptions, loadingAddressOptions: !addresses && !error };
}
