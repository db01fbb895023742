import "@/app/texts";
import { AMEX_MASK, getCardNumberInfo } from "./cardBrands";
import { type CardErrors, paymentCardFieldError, paymentCardGlobalError } from "./cardErrors";
import { expiryDigits, expiryError } from "./cardExpiry";
import type { CardField } from "./paymentCard";

test.each([
  ["", ""],
  ["9", ""],
  ["4", "visa"],
  ["401178", "elo"],
  ["4026", "visaelectron"],
  ["5019", "dankort"],
  ["34", "american_express"],
  ["6011", "discover"],
  ["6062", "hipercard"],
  ["622", "discover"],
  ["620", "unionpay"],
  ["6706", "laser"],
  ["670612", "maestro"],
])("the number %s is of the brand %s", (number, type) => {
  const info = getCardNumberInfo(number);
  expect(info.type).toBe(type);
  expect(info.mask === AMEX_MASK).toBe(type === "american_express");
});

test.each<
  [what: string, errors: CardErrors, general: RegExp | undefined, fields: Partial<Record<CardField, RegExp>>]
>([
  ["too many cards", { paymentCard: { base: "too_many_credit_cards" } }, /10 cards/, {}],
  [
    "a refused token first",
    { cardToken: "x", paymentCard: { base: "too_many_credit_cards" } },
    /checked/,
    {},
  ],
  [
    "a refusal without a reason",
    { paymentCard: { base: "failed_to_create_credit_card" } },
    /couldn’t be added/,
    {},
  ],
  [
    "a code newer than the app",
    { paymentCard: { number: "too_shiny" } },
    undefined,
    { number: /^too_shiny$/ },
  ],
  ["an expired card", { paymentCard: { year: "credit_card_is_expired" } }, undefined, { expiry: /expired/ }],
  [
    "a lack of everything",
    { paymentCard: { base: "missing" } },
    undefined,
    { number: /number/, expiry: /expiry/, cvc: /code/, name: /name/ },
  ],
])("%s is told where it belongs", (_what, errors, general, fields) => {
  expect(paymentCardGlobalError(errors) ?? "").toMatch(general ?? /^$/);
  for (const field of ["number", "expiry", "cvc", "name"] as const) {
    expect(paymentCardFieldError(field, errors) ?? "").toMatch(fields[field] ?? /^$/);
  }
});

test("a card's last month can be typed or filled in, and is good to its end", () => {
  expect(["3", "032027", "0327", "1"].map(expiryDigits)).toEqual(["03", "0327", "0327", "1"]);
  const now = new Date();
  const digits = (month: Date) =>
    `${month.getMonth() + 1}`.padStart(2, "0") + `${month.getFullYear()}`.slice(2);
  expect(expiryError(digits(now))).toBeUndefined();
  expect(expiryError(digits(new Date(now.getFullYear(), now.getMonth() - 1)))).toBe("credit_card_is_expired");
  expect(expiryError("1330")).toBe("is_not_a_valid_expiry_month");
});
