import { useApolloClient } from "@apollo/client/react";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { refetchConnectedAccounts } from "@/features/order-import/connect/afterLinking";
import { forgetOutlookMailbox } from "@/features/order-import/outlook/tokenStore";
import type { LastTry } from "@/network/changes/makeChange";
import { isGmail, isOutlook } from "@/network/session/accounts";
import { googleSignOut } from "@/platform/googleSignIn";
import { AccountsDocument, RemoveAccountDocument, type RemoveAccountMutation } from "./accounts.generated";
import { changeAccounts } from "./changeAccounts";
import { type ConnectedAccount, emailOf } from "./connectedAccounts";

const lastRemoval: LastTry<RemoveAccountMutation["removeAccount"] | undefined> = {};

/** Gives what disconnects an account, and tells whether the server has done it. It never fails, and shows nothing. */
export function useRemoveAccount() {
  const client = useApolloClient();
  return useActions(() => ({
    async removeAccount(account: ConnectedAccount): Promise<boolean> {
      const { id } = account;
      const tellOthers = () => {
        void forgetMailbox(account);
        refetchConnectedAccounts(client);
        produceEventBusEvent("account_removed", { id });
      };
      try {
        const answer = await changeAccounts(client, {
          async send() {
            const variables = { accountId: id };
            const { data } = await client.mutate({ mutation: RemoveAccountDocument, variables });
            return data?.removeAccount;
          },
          find: (left) => (left.some((other) => other.id === id) ? undefined : { userErrors: [] }),
          onLate: tellOthers,
          once: { wish: id, last: lastRemoval },
        });
        if (!answer || answer.userErrors.length) return false;
      } catch (error) {
        bugsnag.warn(error);
        return false;
      }
      client.cache.updateQuery(
        { query: AccountsDocument },
        (known) => known && { accounts: known.accounts.filter((other) => other.id !== id) },
      );
      tellOthers();
      return true;
    },
  })).send.removeAccount;
}

/** The phone could go on reading it. */
async function forgetMailbox(account: ConnectedAccount) {
  try {
    if (isOutlook(account)) await forgetOutlookMailbox(emailOf(account));
    if (isGmail(account)) await googleSignOut();
  } catch (error) {
    bugsnag.warn(error);
  }
}
