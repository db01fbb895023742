// Mailboxes that users let the server look for orders in.
import { placeOrder } from "./orders.mts";
import { packagesOfOrder } from "./packages.mts";
import { stores } from "./samples/catalogue.mts";
import { type Account, type Identity, ownerOf, type User, verifiedUser } from "./sessions.mts";
import { runState, userState } from "./state.mts";

const DAY = 86_400_000;

/** The import takes a while: until the orders list has been asked for so many times, or so long. */
const REQUESTS_UNTIL_FOUND = 3;
const MILLISECONDS_UNTIL_FOUND = 10_000;

type Store = (typeof stores)[number];
type Import = { kind: Account["__typename"]; requests: number; begunAt: number; isDone: boolean };
const imports = userState("mailImports", (_: User): Import[] => []);

/** Nothing for a mailbox that belongs to another user. */
export function linkMailbox(user: User, identity: Identity): Account | undefined {
  const email = identity.email.trim().toLowerCase();
  const owner = ownerOf(email);
  if (owner && owner !== user) return undefined;
  verifiedUser(user, identity);
  const account = user.accounts.find((entry) => entry.email === email) as Account;
  if (!owner || account.__typename !== identity.kind) {
    // An address that the user signs in with can become a mailbox.
    account.__typename = identity.kind;
    imports(user).push({ kind: identity.kind, requests: 0, begunAt: Date.now(), isDone: false });
  }
  return account;
}

/** What the user signs in with stays. Answers why nothing was removed. */
export function removeAccount(user: User, accountId: string): string | undefined {
  const account = user.accounts.find(({ id }) => id === accountId);
  if (!account) return "This account isn’t connected any more.";
  if (account.primary) return "You sign in with this account.";
  user.accounts.splice(user.accounts.indexOf(account), 1);
  return undefined;
}

export const hasMailbox = ({ accounts }: User) =>
  accounts.some(({ __typename }) => __typename === "GmailAccount" || __typename === "OutlookAccount");

/** Also from a mailbox that was removed since. */
export const hasImported = (user: User, kind: Account["__typename"]) =>
  imports(user).some((each) => each.kind === kind);

/** To be called for each request of the orders list, or of the feed in its place. */
export function goOnImporting(user: User) {
  for (const running of imports(user).filter(({ isDone }) => !isDone)) {
    running.requests += 1;
    running.isDone =
      running.requests >= REQUESTS_UNTIL_FOUND || Date.now() - running.begunAt > MILLISECONDS_UNTIL_FOUND;
    if (running.isDone) importOrder(user, running);
  }
}

/** From a store that the user has no other orders of. */
const importOrder = (user: User, { kind }: Import) =>
  orderFrom(user, stores[kind === "GmailAccount" ? 1 : 4] as Store, null);

/** The order that a store wrote about. The same mail gives it once. Answers whether there was one. */
export function importMail(user: User, messageId: string, rawEmail: string): boolean {
  const store = stores.find(({ handle }) => rawEmail.includes(`<orders@${handle}.example>`));
  if (store) orderFrom(user, store, messageId);
  return !!store;
}

/** Already on its way. */
function orderFrom(user: User, store: Store, source: string | null) {
  const variantId = store.products[0]?.variants[0]?.id ?? "";
  const order = placeOrder(user, {
    storeId: store.id,
    checkoutId: source,
    cartId: null,
    lines: [{ variantId, quantity: 1 }],
  });
  for (const found of packagesOfOrder(user, order)) {
    found.status = "IN_TRANSIT";
    found.expectedAt = new Date(Date.now() + 2 * DAY).toISOString();
  }
}

/** The mail providers' own tokens, by the mailbox that they open. */
export const mailTokens = runState("mailTokens", () => new Map<string, string>());
