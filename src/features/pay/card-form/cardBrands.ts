export const DEFAULT_MASK = "[0000] [0000] [0000] [0000]";
export const AMEX_MASK = "[0000] [000000] [00000]";

/** What a card's number tells of it. */
export interface CardInfo {
  /** The brand's name; empty while the number doesn't tell. */
  type: string;
  /** Matches the number's first digits. */
  pattern?: RegExp;
  mask: string;
}

export const FALLBACK_CARD_PATTERN: CardInfo = { type: "", mask: DEFAULT_MASK };

const patterns: readonly (readonly [type: string, pattern: RegExp])[] = [
  [
    "elo",
    /^(4011(78|79)|43(1274|8935)|45(1416|7393|763(1|2))|50(4175|6699|67[0-7][0-9]|9000)|627780|63(6297|6368)|650(03([^4])|04([0-9])|05(0|1)|4(0[5-9]|3[0-9]|8[5-9]|9[0-9])|5([0-2][0-9]|3[0-8])|9([2-6][0-9]|7[0-8])|541|700|720|901)|651652|655000|655021)/,
  ],
  ["visaelectron", /^4(026|17500|405|508|844|91[37])/],
  ["maestro", /^(5018|5020|5038|6304|6390[0-9]{2}|67[0-9]{4})/],
  ["forbrugsforeningen", /^600/],
  ["dankort", /^5019/],
  ["visa", /^4/],
  ["master", /^(5[1-5][0-9]{4}|677189)|^(222[1-9]|2[3-6]\d{2}|27[0-1]\d|2720)([0-9]{2})/],
  ["american_express", /^3[47]/],
  ["hipercard", /^(384100|384140|384160|606282|637095|637568|60(?!11))/],
  ["diners_club", /^(36|38|30[0-5])/],
  ["discover", /^(6011|65|64[4-9]|622)/],
  ["unionpay", /^62/],
  ["jcb", /^35/],
  ["laser", /^(6706|6771|6709)/],
];

/** The first that matches wins. */
export const CREDIT_CARD_BRAND_PATTERNS: readonly CardInfo[] = patterns.map(([type, pattern]) => ({
  type,
  pattern,
  mask: type === "american_express" ? AMEX_MASK : DEFAULT_MASK,
}));

/** Changes while the number is typed: some brands need six digits to be known. */
export const getCardNumberInfo = (number = ""): CardInfo =>
  (number && CREDIT_CARD_BRAND_PATTERNS.find(({ pattern }) => pattern?.test(number))) ||
  FALLBACK_CARD_PATTERN;

/** Whether the last digit fits the others, as in every card's number; finds most slips of the finger. */
export function isCardNumber(number: string) {
  if (!/^\d{12,19}$/.test(number)) return false;
  const sum = [...number].reverse().reduce((total, digit, place) => {
    const value = Number(digit) * (place % 2 ? 2 : 1);
    return total + (value > 9 ? value - 9 : value);
  }, 0);
  return sum % 10 === 0;
}
