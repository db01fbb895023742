// The vault that takes the numbers of cards. It gives a token for each and keeps only what a card shows.
import { randomUUID } from "node:crypto";
import { addCard, type MailingAddress, type WalletCard, walletOf } from "./payWallet.mts";
import type { User } from "./sessions.mts";
import { runState } from "./state.mts";

/** The sample cards with a story; all other numbers are simply good. */
const CHALLENGED = "4100000000003104";
const REFUSED = "4100000000003203";

type VaultedCard = {
  brand: string;
  lastDigits: string;
  fate: "good" | "challenged" | "refused";
  /** Once it is in a wallet: asked for again after a lost answer, it is still one card. */
  added?: WalletCard;
};
type Challenge = { token: string; state: "open" | "approved" | "refused" };

const vault = runState("cardVault", () => new Map<string, VaultedCard>());
export const challenges = runState("cardChallenges", () => new Map<string, Challenge>());

const brands: [RegExp, string][] = [
  [/^4/, "visa"],
  [/^3[47]/, "american_express"],
  [/^3[068]/, "diners_club"],
  [/^35/, "jcb"],
  [/^(5[1-5]|2[2-7])/, "master"],
  [/^(6011|65|64)/, "discover"],
  [/^62/, "unionpay"],
  [/^(5|6)/, "maestro"],
];

export function keepCard(number: string): string {
  const token = randomUUID();
  const fate = number === CHALLENGED ? "challenged" : number === REFUSED ? "refused" : "good";
  const brand = brands.find(([pattern]) => pattern.test(number))?.[1] ?? "unknown";
  vault().set(token, { brand, lastDigits: number.slice(-4), fate });
  return token;
}

type Added = { card?: WalletCard; challenge?: string; refusal?: { field: string[]; message: string } };
const MOST_CARDS = 10;
const refused = (message: string): Added => ({ refusal: { field: ["paymentCard", "base"], message } });

/** Puts a card from the vault into the wallet, or names the challenge that its bank wants first. */
export function addVaultedCard(user: User, token: string, billingAddress: MailingAddress): Added {
  const card = vault().get(token);
  if (!card) return { refusal: { field: ["cardToken"], message: "session_id_not_found" } };
  if (card.added) return { card: card.added };
  if (walletOf(user).cards.length >= MOST_CARDS) return refused("too_many_credit_cards");
  if (card.fate === "refused") return refused("failed_to_create_credit_card");
  if (card.fate === "challenged") {
    const challenge = randomUUID();
    challenges().set(challenge, { token, state: "open" });
    return { challenge };
  }
  card.added = addCard(user, card, billingAddress);
  return { card: card.added };
}

export function completeChallenge(user: User, id: string, billingAddress: MailingAddress): Added {
  const { token, state } = challenges().get(id) ?? {};
  const card = token && vault().get(token);
  if (!card || state !== "approved") return refused("three_d_secure_authentication_failed");
  card.fate = "good";
  return addVaultedCard(user, token, billingAddress);
}
