import { useApolloClient } from "@apollo/client/react";
import { type ReactNode, useMemo } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent, useEventBusConsumer } from "@/core/eventBus";
import { inTurn } from "@/core/lib/inTurn";
import { useActions } from "@/core/state/hooks";
import { makeChange } from "@/network/changes/makeChange";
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
type Payload = { userErrors: readonly unknown[] } | null | undefined;

interface WalletChange {
  /** For the crash report. */
  name: string;
  send: () => Promise<Payload>;
  /** What tells it when the answer is lost. */
  isMadeIn: (nodes: Nodes) => boolean;
  onLate: () => unknown;
}

const tellPreferred = () => produceEventBusEvent("pay_preferred_address_updated");

// Else an earlier choice that is answered late would be shown, while the server keeps the last one.
const chooseInTurn = inTurn();

/** Keeps the wallet's shipping addresses for the whole app. */
export function PayAddressProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const { isVerifiedOnboardedUser } = useAuthentication();
  const skip = !isVerifiedOnboardedUser.value;
  const wallet = usePayStatus({ queryVars: { fetchPolicy: "network-only", skip } });
  const addresses = useQuery(PayAddressesDocument, { skip, useDefaultErrorHandling: false });
  const { loading, refetch } = addresses;
  const payAddresses = addresses.data?.payAddresses?.nodes ?? null;
  const userHasPayAccount = isPayUser(wallet.status);
  const isAccountLoading = !skip && [wallet, addresses].some(({ data, error }) => !data && !error);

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

  /** Rejects unless the server has made the change. */
  async function changeWallet({ name, send, isMadeIn, onLate }: WalletChange) {
    const payload = await makeChange(client, {
      send,
      question: { query: PayAddressesDocument, variables: {} },
      find: ({ payAddresses: current }): Payload =>
        current && isMadeIn(current.nodes) ? { userErrors: [] } : undefined,
      onLate,
    });
    if (!payload || payload.userErrors.length) {
      throw new Error(`Unhandled ${name} pay address userErrors: ${JSON.stringify(payload?.userErrors)}`);
    }
  }

  const { send } = useActions(() => ({
    // A guest has no addresses, and asking for a skipped query does send it.
    fetchPayAddresses: async () => (skip ? undefined : refetch().catch(() => undefined)),

    updatePreferredAddress: (id: string) =>
      chooseInTurn(async () => {
        // Else parcels would go elsewhere than the app shows.
        await changeWallet({
          name: "prefer",
          async send() {
            const mutation = PayAddressPreferredUpdateDocument;
            return (await client.mutate({ mutation, variables: { id } })).data?.payAddressPreferredUpdate;
          },
          isMadeIn: (nodes) => nodes.some((node) => node.id === id && node.userPreferred),
          onLate: tellPreferred,
        });
        const isShown = edit((nodes) => nodes.map((node) => ({ ...node, userPreferred: node.id === id })));
        if (isShown) tellPreferred();
      }),

    async deletePayAddress(id: string) {
      const nodes = client.cache.readQuery({ query: PayAddressesDocument })?.payAddresses?.nodes ?? [];
      const place = nodes.findIndex((node) => node.id === id);
      const removed = nodes[place];
      const takeOut = () => edit((shown) => shown.filter((node) => node.id !== id));
      if (removed) takeOut();
      try {
        await changeWallet({
          name: "delete",
          async send() {
            const mutation = PayAddressDeleteDocument;
            return (await client.mutate({ mutation, variables: { id } })).data?.payAddressDelete;
          },
          isMadeIn: (left) => !left.some((node) => node.id === id),
          onLate: () => removed?.userPreferred && tellPreferred(),
        });
      } catch (error) {
        bugsnag.error(error);
        if (!removed) return;
        const isShown = edit((shown) =>
          shown.some((node) => node.id === id)
            ? shown
            : [...shown.slice(0, place), removed, ...shown.slice(place)],
        );
        if (isShown) throw error;
        return;
      }
      // The list may have been asked for meanwhile, when the server still had it.
      takeOut();
      if (!removed?.userPreferred) return;
      await send.fetchPayAddresses();
      tellPreferred();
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
      isAccountLoading,
      ...send,
    }),
    [payAddresses, loading, userHasPayAccount, isAccountLoading, send],
  );
  return <PayAddressContext value={value}>{children}</PayAddressContext>;
}
