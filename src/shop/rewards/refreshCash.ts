import type { ApolloClient, TypedDocumentNode } from "@apollo/client";
import type { EventId } from "@/core/eventBusEvents";
import type { MoneyV2 } from "@/core/money";
import { askOnceConnected } from "@/network/hooks/askUntilAnswered";
import { isVerifiedUser } from "@/network/session/accounts";
import { CurrentUserDocument } from "@/network/session/currentUser.generated";
import { observeUser } from "@/network/session/userObservers";
import {
  PayTovoCashBalanceDocument,
  TovoCashExtraInfoDocument,
  TovoCashInfoDocument,
} from "./cash.generated";
import { cashBackRate } from "./cashBalance";

/** After these the user can have more cash or less, and other offers. */
export const TOVO_CASH_OFFER_ELIGIBILITY_CHANGES = [
  "tovo_cash_campaign_claimed",
  "tovo_cash_collected",
  "branded_promise_claimed",
  "order_confirmed",
  "storefront_webview_closed",
  "checkout_exited",
] as const satisfies readonly EventId[];

let latestQuestion: object | undefined;
// A late answer is not for the next user.
observeUser({
  onLeave() {
    latestQuestion = undefined;
  },
});

/** Shows the balance that an answer brought at once, and asks for what else has changed. Never fails. */
export async function refreshCash(client: ApolloClient, balance?: MoneyV2) {
  const own = {};
  latestQuestion = own;
  if (balance) {
    const { amount, currencyCode } = balance;
    const available = { __typename: "MoneyV2", amount, currencyCode } as const;
    const payTovoCashBalance = { __typename: "PayTovoCashBalance", available } as const;
    client.writeQuery({ query: PayTovoCashBalanceDocument, data: { payTovoCashBalance } });
  }

  async function ask<Data>(query: TypedDocumentNode<Data, Record<string, never>>) {
    const { data } = await client.query({
      query,
      fetchPolicy: "no-cache",
      // The answer to an earlier question can be from before the cash came.
      context: { queryDeduplication: false },
    });
    if (!data || latestQuestion !== own) return undefined;
    client.writeQuery({ query, data: data as Data & object });
    return data as Data;
  }
  async function renew() {
    const info = await ask(TovoCashInfoDocument);
    if (!info?.tovoCashInfo) return;
    // Who earns nothing can still have been given some, but guests can't.
    const accounts = client.readQuery({ query: CurrentUserDocument })?.accounts ?? [];
    if (cashBackRate(info) || isVerifiedUser(accounts)) await ask(TovoCashExtraInfoDocument);
  }
  try {
    await renew();
  } catch {
    // What was known stays until then.
    void askOnceConnected(async () => {
      if (latestQuestion === own) await renew();
    });
  }
}
