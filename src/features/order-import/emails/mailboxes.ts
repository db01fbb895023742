/*
 * Turns a user's accounts into the mailboxes that the mail screens work with.
 */
import { isGmail, isOutlook } from "@/network/session/accounts";
import type { AccountIdentityFragment } from "@/network/session/currentUser.generated";

export interface Mailbox {
  id: string;
  email: string;
  isGmail: boolean;
  profileImageUrl?: string | null;
}

type Account = AccountIdentityFragment & { email?: string | null; profileImageUrl?: string | null };

/** Those of a user's accounts whose mail the phone can read. */
export const mailboxesOf = (accounts: readonly Account[]): Mailbox[] =>
  accounts.flatMap((account) => {
    const { id, email, profileImageUrl } = account;
    // An account without an address, or of neither provider, gives no entry. So `isGmail: false`
    // in a `Mailbox` means Outlook.
    if (!email || !(isGmail(account) || isOutlook(account))) return [];
    return [{ id, email, profileImageUrl, isGmail: isGmail(account) }];
  });
