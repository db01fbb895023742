import { useApolloClient } from "@apollo/client/react";
import { type ReactNode, useMemo } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent, useEventBusConsumer } from "@/core/eventBus";
import { inTurn } from "@/core/lib/inTurn";
import { useActions } from "@/core/state/hooks";
import { useQuery } from "@/network/hooks/useQuery";
import { isPayUser } from "@/network/session/accounts";
import { useAuthentication } from "@/network/session/authentication";
import { useOnAppActivate } from "@/platform/appState";
import { usePayStatus } from "@/shop/pay/usePayStatus";
import { PayAddressContext, type PayAddresses } from "./payAddresses";
import {
  PayAddressDeleteDocument,
  PayAddressesDocument,
  type PayAddressFragment,
  PayAddressPreferredUpdateDocument,
} from "./payAddresses.generated";

type Nodes = readonly PayAddressFragment[];

// Else an earlier choice that is answered late would be shown, while the server keeps the last one.
const chooseInTurn = inTurn();

/** Keeps the wallet's shipping addresses for the whole app. */
export function PayAddressProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { isVerifiedOnboardedUser } = useAuthentication();
  const skip = !isVerifiedOnboardedUser.value;
  const wallet = usePayStatus({ queryVars: { fetchPolicy: "network-only", skip } });
  const { data, loading, refetch } = useQuery(PayAddressesDocument, { skip, useDefaultErrorHandling: false });
  const payAddresses = data?.payAddresses?.nodes ?? null;
  const userHasPayAccount = isPayUser(wallet.status);

  /** Changes the cached list; answers false when there is none. */
  function edit(change: (nodes: Nodes) => Nodes) {
    const isCached = client.cache.readQuery({ query: PayAddressesDocument })?.payAddresses != null;
    client.cache.updateQuery({ query: PayAddressesDocument }, (cached) =>
      cached?.payAddresses
        ? {
            ...cached,
            payAddresses: { ...cached.payAddresses, nodes: [...change(cached.payAddresses.nodes)] },
          }
        : undefined,
    );
    return isCached;
  }

  /** Asks the server, when it isn't clear what has become of a change: a lost answer is not a refusal. */
  async function isInWallet(test: (node: PayAddressFragment) => boolean) {
    const { data: current } = await client.query({
      query: PayAddressesDocument,
      fetchPolicy: "network-only",
    });
    if (!current?.payAddresses) throw new Error("The wallet's addresses didn't come");
    return current.payAddresses.nodes.some(test);
  }

  const { send } = useActions(() => ({
    // A guest has no addresses, and asking for a skipped query does send it.
    fetchPayAddresses: async () => (skip ? undefined : refetch().catch(() => undefined)),

    updatePreferredAddress: (id: string) =>
      chooseInTurn(async () => {
        try {
          const answer = await client.mutate({
            mutation: PayAddressPreferredUpdateDocument,
            variables: { id },
          });
          const userErrors = answer.data?.payAddressPreferredUpdate?.userErrors;
          // Parcels would go elsewhere than the app shows.
          if (!userErrors || userErrors.length) throw new Error(userErrors?.[0]?.message ?? "No answer");
        } catch (error) {
          const isMade = await isInWallet((node) => node.id === id && !!node.userPreferred).catch(
            () => false,
          );
          if (!isMade) throw error;
        }
        const isShown = edit((nodes) => nodes.map((node) => ({ ...node, userPreferred: node.id === id })));
        if (isShown) produceEventBusEvent("pay_preferred_address_updated");
      }),

    async deletePayAddress(id: string) {
      const nodes = client.cache.readQuery({ query: PayAddressesDocument })?.payAddresses?.nodes ?? [];
      const place = nodes.findIndex((node) => node.id === id);
      const removed = nodes[place];
      const takeOut = () => edit((shown) => shown.filter((node) => node.id !== id));
      if (removed) takeOut();
      try {
        const answer = await client.mutate({ mutation: PayAddressDeleteDocument, variables: { id } });
        const userErrors = answer.data?.payAddressDelete?.userErrors;
        if (!userErrors || userErrors.length) {
          throw new Error(`Unhandled delete pay address userErrors: ${JSON.stringify(userErrors)}`);
        }
      } catch (error) {
        if (await isInWallet((node) => node.id === id).catch(() => true)) {
          bugsnag.error(error);
          if (!removed) return;
          const isShown = edit((shown) =>
            shown.some((node) => node.id === id) ? shown : shown.toSpliced(place, 0, removed),
          );
          if (isShown) throw error;
          return;
        }
      }
      // The list may have been asked for meanwhile, when the server still had it.
      takeOut();
      if (!removed?.userPreferred) return;
      await send.fetchPayAddresses();
      produceEventBusEvent("pay_preferred_address_updated");
    },
  }));

  useEventBusConsumer({
    eventIds: [
      "checkout_exited",
      "checkout_successful",
      "order_confirmed",
      "pay_address_added",
      "pay_address_deleted",
      "pay_address_updated",
      "pay_phone_number_confirmed",
      "user_registered",
    ],
    observer: () => {
      if (skip) return;
      void send.fetchPayAddresses();
      wallet.refetch().catch(() => undefined);
    },
  });
  useOnAppActivate(send.fetchPayAddresses);

  const value = useMemo(
    (): PayAddresses => ({
      payAddresses,
      preferredAddress: payAddresses?.find(({ userPreferred }) => userPreferred),
      loading,
      userHasPayAccount,
      ...send,
    }),
    [payAddresses, loading, userHasPayAccount, send],
  );
  return <PayAddressContext value={value}>{children}</PayAddressContext>;
}
