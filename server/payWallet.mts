// The users' wallets: status, number, addresses and cards, for whatever asks for them.
import { randomUUID } from "node:crypto";
import type { User } from "./sessions.mts";
import { runState, userState } from "./state.mts";

export type MailingAddress = {
  firstName?: string | null;
  lastName?: string | null;
  company?: string | null;
  address1?: string | null;
  address2?: string | null;
  city?: string | null;
  zoneCode?: string | null;
  postalCode?: string | null;
  country: string;
  phone?: string | null;
};
type WalletAddress = { id: string; userPreferred: boolean; address: MailingAddress };
export type WalletCard = {
  id: string;
  billingAddress: MailingAddress;
  paymentCard: {
    brand: string;
    lastDigits: string;
    retailCardBuyerIdentificationEnabled: boolean;
    installmentsNotSupportedReason: string | null;
    installmentsInterestLoanNotSupportedReason: string | null;
  };
};
export type Wallet = {
  status: "confirmed" | "must_confirm_phone_number" | "unset";
  phone: string | null;
  addresses: WalletAddress[];
  cards: WalletCard[];
  /** The user doesn't want what a store has kept for them. */
  hasDiscardedEscrow?: true;
};
/** A code on its way to a phone. */
type SentCode = { completionToken: string; phone: string | null; fromEscrow: boolean };

/** What an address lacks is null: samples would take its place. */
const blank = {
  firstName: null,
  lastName: null,
  company: null,
  address1: null,
  address2: null,
  city: null,
  zoneCode: null,
  postalCode: null,
  phone: null,
};

const home: MailingAddress = {
  ...blank,
  firstName: "Maya",
  lastName: "Lindqvist",
  address1: "48 Larch Street",
  address2: "Apartment 5",
  city: "Portland",
  zoneCode: "OR",
  postalCode: "97205",
  country: "US",
  phone: "+1 503 555 0142",
};
const studio: MailingAddress = {
  ...home,
  company: "Larkspur Ceramics",
  address1: "1210 Old Mill Road",
  address2: null,
  city: "Ottawa",
  zoneCode: "ON",
  postalCode: "K1A 0A1",
  country: "CA",
};

const card = (brand: string, lastDigits: string, reason: string | null = null): WalletCard => ({
  id: `card-${lastDigits}`,
  billingAddress: home,
  paymentCard: {
    brand,
    lastDigits,
    retailCardBuyerIdentificationEnabled: false,
    installmentsNotSupportedReason: reason,
    installmentsInterestLoanNotSupportedReason: reason,
  },
});

/** Known shoppers have one; guests and new users begin without. */
export const walletOf = userState("payWallets", (user: User): Wallet => {
  if (!user.email) return { status: "unset", phone: null, addresses: [], cards: [] };
  return {
    status: "confirmed",
    phone: home.phone ?? null,
    addresses: [
      { id: "address-home", userPreferred: true, address: home },
      { id: "address-studio", userPreferred: false, address: studio },
    ],
    cards: [
      card("visa", "4242"),
      card("master", "4444"),
      card("american_express", "0005", "PREPAID_DEBIT_CARD"),
    ],
  };
});

/** Nothing when the wallet has no such card. */
export function updateCard(
  user: User,
  cardId: string,
  billingAddress: MailingAddress,
  isIdentifying?: boolean | null,
) {
  const found = walletOf(user).cards.find(({ id }) => id === cardId);
  if (!found) return undefined;
  found.billingAddress = { ...blank, ...billingAddress };
  found.paymentCard.retailCardBuyerIdentificationEnabled =
    isIdentifying ?? found.paymentCard.retailCardBuyerIdentificationEnabled;
  return found;
}

/** The first address makes the account, and is the one that parcels go to. */
export function addAddress(user: User, address: MailingAddress): WalletAddress {
  const wallet = walletOf(user);
  const added = {
    id: randomUUID(),
    userPreferred: wallet.addresses.length === 0,
    address: { ...blank, ...address },
  };
  wallet.addresses.push(added);
  if (wallet.status === "unset") wallet.status = wallet.phone ? "confirmed" : "must_confirm_phone_number";
  return added;
}

export function addCard(
  user: User,
  { brand, lastDigits }: { brand: string; lastDigits: string },
  billingAddress: MailingAddress,
): WalletCard {
  const added = { ...card(brand, lastDigits), id: randomUUID(), billingAddress };
  walletOf(user).cards.push(added);
  return added;
}

const sentCodes = runState("sentPhoneCodes", () => new Map<string, SentCode[]>());
const CODES_A_NUMBER = 5;
/** Every other code is wrong. */
export const CODE = "123456";

/** Sends a code by text message, which here is the server's log. Undefined when the number has had too many. */
export function sendPhoneCode(user: User, phone: string | null, fromEscrow = false): string | undefined {
  const sent = sentCodes().get(user.id) ?? [];
  if (sent.filter((code) => code.phone === phone).length >= CODES_A_NUMBER) return undefined;
  const completionToken = randomUUID();
  sentCodes().set(user.id, [...sent, { completionToken, phone, fromEscrow }]);
  console.log(`Text message to ${phone ?? "the store's customer"}: ${CODE}`);
  return completionToken;
}

/** Without a number there is no account; what it held is there again with the next one. */
export const discardPhone = (user: User) =>
  Object.assign(walletOf(user), { phone: null, status: "unset" } satisfies Partial<Wallet>);

/** Right again when it is asked a second time, after a lost answer. */
export function verifyPhoneCode(user: User, completionToken: string, code: string): string | undefined {
  const sent = sentCodes()
    .get(user.id)
    ?.find((one) => one.completionToken === completionToken);
  if (!sent) return "submit_code_without_token";
  if (code !== CODE) return "invalid_code";
  const wallet = walletOf(user);
  if (sent.fromEscrow) {
    Object.assign(wallet, { status: "confirmed", phone: home.phone });
    if (!wallet.addresses.length)
      wallet.addresses = [{ id: "address-home", userPreferred: true, address: home }];
    if (!wallet.cards.length) wallet.cards = [card("visa", "4242")];
  } else {
    wallet.phone = sent.phone;
    if (wallet.addresses.length) wallet.status = "confirmed";
  }
  return undefined;
}
