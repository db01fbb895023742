// A store's page about an order hands out a buyer token: whoever has it brings the order into their app.

/** A text that begins like a token must have more characters than `minimum`. */
const buyerTokenKinds = [
  { prefix: "A-", minimum: 100, isShort: false },
  { prefix: "AS-", minimum: 20, isShort: true },
] as const;

export const buyerTokenKindOf = (text: unknown) =>
  typeof text === "string" ? buyerTokenKinds.find(({ prefix }) => text.startsWith(prefix)) : undefined;

export function isValidCorvaneBuyerToken(text: unknown): text is string {
  const kind = buyerTokenKindOf(text);
  return kind !== undefined && (text as string).length > kind.minimum;
}

export const isValidCorvaneShortBuyerToken = (text: unknown): text is string =>
  isValidCorvaneBuyerToken(text) && buyerTokenKindOf(text)?.isShort === true;

export const BuyerAttributionProcessingError = {
  processingFailure: "FAILED_TO_PROCESS_BUYER_ATTRIBUTION_TOKEN",
  noTokenDetected: "NO_TOKEN_DETECTED",
} as const;
