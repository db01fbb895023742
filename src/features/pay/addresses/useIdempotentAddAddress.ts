import { useApolloClient } from "@apollo/client/react";
import type { MailingAddressInput } from "@app/schema";
import { useCallback } from "react";
import { produceEventBusEvent } from "@/core/eventBus";
import { makeChange } from "@/network/changes/makeChange";
import { mapAddressToAddressInput, type PostalAddress } from "./formatAddress";
import { PayAddressesDocument, type PayAddressesQuery } from "./payAddresses.generated";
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
      const find = ({ payAddresses }: PayAddressesQuery) => {
        const payAddress = payAddresses?.nodes.find(
          (node) => node.id === added.get(key) || (node.address && keyOf(node.address) === key),
        );
        if (!payAddress) return undefined;
        // If its answer was lost, nobody has heard of it.
        produceEventBusEvent("pay_address_added");
        return { payAddress, userErrors: [] };
      };
      const question = { query: PayAddressesDocument, variables: {} };
      const { data } = await client.query({ ...question, fetchPolicy: "network-only" });
      const known = data && find(data);
      if (known) return known;
      const answer = await makeChange(client, { send: () => addAddress(address), question, find });
      if (answer.payAddress) added.set(key, answer.payAddress.id);
      return answer;
    },
    [client, addAddress],
  );
}
