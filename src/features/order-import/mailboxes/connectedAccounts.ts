import { isGmail, isOutlook, primaryAccountIn } from "@/network/session/accounts";
import type { ConnectedAccountFragment } from "./accounts.generated";

export type ConnectedAccount = ConnectedAccountFragment;

export const emailOf = (account: ConnectedAccount) => ("email" in account ? (account.email ?? "") : "");

export const isSameEmail = (one: string | undefined, other: string | undefined) =>
  !!one && one.toLowerCase() === other?.toLowerCase();

interface SortedAccount {
  __typename?: string;
  primary?: boolean | null;
}

/** The user's primary account, then the others as they came; but no Outlook mailbox stands before a Gmail one. */
export function sortConnectedAccounts<Account extends SortedAccount>(
  accounts: readonly Account[],
): Account[] {
  const mailboxes = [...accounts.filter(isGmail), ...accounts.filter(isOutlook)].values();
  const sorted = accounts.map((account) =>
    isGmail(account) || isOutlook(account) ? (mailboxes.next().value ?? account) : account,
  );
  const primary = primaryAccountIn(sorted);
  return primary ? [primary, ...sorted.filter((account) => account !== primary)] : sorted;
}

/** The server can't read the mailbox any more, or soon won't. */
export function hasLapsed(account: ConnectedAccount) {
  if (account.__typename === "GmailAccount") {
    const { authenticated, reauthRecommended, insufficientScopeDetected } = account;
    return authenticated === false || !!reauthRecommended || !!insufficientScopeDetected;
  }
  return account.__typename === "OutlookAccount" && account.authenticated === false;
}
