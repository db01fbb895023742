import type { ApolloClient } from "@apollo/client";
import { type LastTry, makeChange } from "@/network/changes/makeChange";
import { AccountsDocument } from "./accounts.generated";
import type { ConnectedAccount } from "./connectedAccounts";

interface Change<Answer> {
  send: () => Promise<Answer>;
  /** The answer that got lost, as the accounts tell it that there are now. Nothing when the change wasn't made. */
  find: (accounts: readonly ConnectedAccount[]) => NoInfer<Answer> | undefined;
  /** It was made after all, which came out only after the failure. */
  onLate: (answer: NoInfer<Answer>) => void;
  /** For a change that the server refuses when it has made it before. */
  once?: { wish: string; last: LastTry<NoInfer<Answer>> };
}

/** Connects or disconnects an account. Only a change that wasn't made fails. */
export const changeAccounts = <Answer>(client: ApolloClient, { send, find, ...change }: Change<Answer>) =>
  makeChange(client, {
    send,
    question: { query: AccountsDocument, variables: {} },
    find: ({ accounts }) => find(accounts),
    ...change,
  });
