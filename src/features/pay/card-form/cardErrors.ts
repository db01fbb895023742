import { t } from "@/core/i18n/translator";
import { hasUserErrors } from "@/core/lib/userErrors";
import { isCardNumber } from "./cardBrands";
import { expiryError } from "./cardExpiry";
import type { CardField, PaymentCardState } from "./paymentCard";

/** Codes by the vault's and the server's names for what they speak of. */
export type CardEntries = { readonly [alias: string]: unknown };

/** What is wrong with a card. */
export interface CardErrors {
  paymentCard?: CardEntries;
  /** The card's token wasn't taken. */
  cardToken?: unknown;
  /** There were too many tries. */
  throttle?: unknown;
}

/** The server refuses more; the app only names the number. */
export const MAX_USER_CARDS = 10;

/** "base" is what is said of the card as a whole. */
const checkedBy: Record<CardField, readonly string[]> = {
  name: ["base", "name", "first_name", "last_name"],
  expiry: ["base", "expiry", "month", "year"],
  number: ["base", "number", "brand"],
  cvc: ["base", "cvc", "verification_value"],
};
const fieldNames = Object.keys(checkedBy) as CardField[];

const ofEveryField = ["missing", "invalid", "can_t_be_blank"];
const codes: Record<CardField, readonly string[]> = {
  name: ["name_is_invalid"],
  expiry: ["is_not_a_valid_expiry_month", "credit_card_is_expired"],
  number: ["is_not_a_credit_card_number", "invalid_card_type"],
  cvc: ["is_not_valid_for_this_card_type"],
};

const invalid: Record<CardField, string> = {
  name: "Checkout.AddACard.ActionableError.InvalidName",
  expiry: "Checkout.AddACard.ActionableError.InvalidDate",
  number: "Checkout.AddACard.ActionableError.InvalidNumber",
  cvc: "Checkout.AddACard.ActionableError.InvalidVerificationValue",
};

const isKnown = (field: CardField, code: string) =>
  ofEveryField.includes(code) || codes[field].includes(code);

/** What is wrong with a field, in the user's language; a code that is newer than the app as it is. */
export function paymentCardFieldError(field: CardField, { paymentCard = {} }: CardErrors) {
  const found = checkedBy[field].flatMap((alias) => {
    const code = paymentCard[alias];
    return typeof code === "string" && code ? [{ alias, code }] : [];
  });
  const known = found.find(({ code }) => isKnown(field, code));
  if (!known) return found.find(({ alias }) => alias !== "base")?.code;
  return t(
    known.code === "credit_card_is_expired"
      ? "Checkout.AddACard.ActionableError.ExpiredDate"
      : invalid[field],
  );
}

/** What is wrong with the card as a whole. */
export function paymentCardGlobalError({ paymentCard = {}, cardToken, throttle }: CardErrors) {
  const { base, verification } = paymentCard;
  if (base === "three_d_secure_authentication_failed") {
    return t("Checkout.AddACard.Error.AuthenticationFailure");
  }
  if (cardToken || base === "session_id_not_found" || base === "failed_to_verify_credit_card") {
    return t("Checkout.AddACard.ActionableError.UnspecifiedIssue");
  }
  if (base === "only_debit_card_allowed") return t("Checkout.AddACard.ActionableError.OnlyDebitCardAllowed");
  if (base === "too_many_credit_cards") {
    return t("Checkout.AddACard.Error.TooManyCards", { maxUserCards: MAX_USER_CARDS });
  }
  if (verification === "generic_error") return t("Checkout.AddACard.Error.General");
  if (throttle) return t("Checkout.AddACard.Error.Throttle");
  // Else the user would see nothing of a refusal that the app doesn't know.
  const isShownByField = typeof base === "string" && fieldNames.some((field) => isKnown(field, base));
  return base && !isShownByField ? t("Checkout.AddACard.Error.General") : undefined;
}

/** Without what a change of the field has dealt with: any may mend the card as a whole. */
export function clearFieldErrors(entries: CardEntries = {}, field: CardField): CardEntries {
  const settled = ["verification", ...checkedBy[field]];
  return Object.fromEntries(Object.entries(entries).filter(([alias]) => !settled.includes(alias)));
}

/** What can be seen of a card without asking anybody. Empty when it can be sent. */
export function localPaymentCardErrors(card: PaymentCardState): CardEntries {
  const found = {
    number: isCardNumber(card.number) ? undefined : "is_not_a_credit_card_number",
    expiry: expiryError(card.expiry),
    cvc: /^\d{3,4}$/.test(card.cvc) ? undefined : "invalid",
    name: card.name.trim() ? undefined : "missing",
  };
  return Object.fromEntries(Object.entries(found).filter(([, code]) => code));
}

/** The server's refusal of a card, as the form shows it. Undefined when it names nothing that the form holds. */
export function addCardToPayAccountErrors(refusal: { [field: string]: unknown } | undefined) {
  const { billingAddress: address, paymentCard, cardToken, throttle, phoneNumber: phone } = refusal ?? {};
  const errors = { address, paymentCard, cardToken, throttle, phone };
  return hasUserErrors(errors) ? errors : undefined;
}
