import { useApolloClient } from "@apollo/client/react";
import type { MailingAddressInput } from "@app/schema";
import { useMemo } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { AddAddressDocument } from "./payAddresses.generated";

/**
 * Puts an address into the wallet; the first one makes the wallet's account. Rejects when the request fails. What the
 * server has against the address comes back with its fields.
 */
export function useAddAddress() {
  const client = useApolloClient();
  return useMemo(
    () => ({
      async addAddress(address: MailingAddressInput) {
        const { data } = await client.mutate({ mutation: AddAddressDocument, variables: { address } });
        const { payAddress, userErrors = [] } = data?.payAddressAdd ?? {};
        if (payAddress && !userErrors.length) produceEventBusEvent("pay_address_added");
        return { payAddress, userErrors };
      },
    }),
    [client],
  );
}
