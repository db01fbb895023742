import { useApolloClient } from "@apollo/client/react";
import type { MailingAddressInput } from "@app/schema";
import { useCallback } from "react";
import { mapAddressToAddressInput, type PostalAddress } from "./formatAddress";
import { PayAddressesDocument } from "./payAddresses.generated";
import { useAddAddress } from "./useAddAddress";

/** What the server has made of the addresses that were added; it may write them in its own way. */
const added = new Map<string, string>();

const keyOf = (address: PostalAddress) =>
  JSON.stringify(Object.values(mapAddressToAddressInput(address) ?? {}).map((part) => part?.trim() ?? ""));

/**
 * Puts an address into the wallet unless it is there: for steps that can be sent again, after another one of them has
 * failed or after a lost answer. Rejects when a request fails.
 */
export function useIdempotentAddAddress() {
  const client = useApolloClient();
  const { addAddress } = useAddAddress();
  return useCallback(
    async (address: MailingAddressInput): ReturnType<typeof addAddress> => {
      const key = keyOf(address);
      const { data } = await client.query({ query: PayAddressesDocument, fetchPolicy: "network-only" });
      const known = data?.payAddresses?.nodes.find(
        (node) => node.id === added.get(key) || (node.address && keyOf(node.address) === key),
      );
      if (known) return { payAddress: known, userErrors: [] };
      const answer = await addAddress(address);
      if (answer.payAddress) added.set(key, answer.payAddress.id);
      return answer;
    },
    [client, addAddress],
  );
}
