import { PayConfirmStatus } from "@app/schema";

/** Any selection of a user's accounts that tells their kinds. */
interface Account {
  __typename?: string;
  primary?: boolean | null;
}
type Accounts = readonly Account[];

export const isGmail = (account: Account) => account.__typename === "GmailAccount";
export const isOutlook = (account: Account) => account.__typename === "OutlookAccount";
/** It came with the status page of an order. */
export const isOSPType = (account: Account) => account.__typename === "OSPAccount";
/** The user gave an address and has not shown that it is theirs. */
export const isUnverifiedType = (account: Account) => account.__typename === "UnverifiedAccount";

const isMailbox = (account: Account) => isGmail(account) || isOutlook(account);
const isVerified = (account: Account) => account.__typename === "BasicAccount" || isMailbox(account);

export const isVerifiedUser = (accounts: Accounts) => accounts.some(isVerified);
export const isGuestUser = (accounts: Accounts) => !isVerifiedUser(accounts);

/** Orders come in through every verified address. */
export const hasOrderSource = isVerifiedUser;
export const hasExternalOrderSource = (accounts: Accounts) => accounts.some(isMailbox);

export const primaryAccountIn = <Kind extends Account>(accounts: readonly Kind[]) =>
  accounts.find(({ primary }) => primary);

export const isPayUser = (status: string | null | undefined) =>
  status === PayConfirmStatus.confirmed || status === PayConfirmStatus.must_confirm_phone_number;
