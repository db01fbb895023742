export const EXPIRY_MASK = "[00]/[0000]";

/**
 * The digits of a card's last month as they are kept, such as "0327". Takes what users type and what phones fill in:
 * 3/27, 03/27 and 03/2027.
 */
export function expiryDigits(typed: string) {
  const digits = /^[2-9]/.test(typed) ? `0${typed}` : typed;
  return digits.length === 6 && digits.slice(2, 4) === "20" ? digits.slice(0, 2) + digits.slice(4) : digits;
}

export function parseExpiry(digits: string) {
  if (digits.length !== 4) return undefined;
  return { month: Number(digits.slice(0, 2)), year: 2000 + Number(digits.slice(2)) };
}

/** What is wrong with it, in the vault's words. A card is good until its month ends. */
export function expiryError(digits: string) {
  const { month = 0, year = 0 } = parseExpiry(digits) ?? {};
  if (month < 1 || month > 12) return "is_not_a_valid_expiry_month";
  return new Date(year, month) <= new Date() ? "credit_card_is_expired" : undefined;
}
