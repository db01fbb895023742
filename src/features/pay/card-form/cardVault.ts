import { NETWORK_CONSTANTS, WEB_SITES } from "@/core/endpoints";
import { sleep } from "@/core/lib/sleep";
import { getHostname } from "@/core/url";
import type { CardEntries } from "./cardErrors";
import { parseExpiry } from "./cardExpiry";
import type { PaymentCardState } from "./paymentCard";

const PEMMIC_RETRY_COUNT = 10;
/** The first tries follow at once: most faults are over with the next connection. */
const PEMMIC_RETRY_COUNT_TO_START_DELAY = 8;
const PEMMIC_RETRY_DELAY = 100;

/**
 * Leaves a card with the vault, for a token that stands for it. This is the only way on which a card's number leaves
 * the phone. A card left twice does no harm: what counts is the token that is used.
 */
export async function depositCard(
  card: PaymentCardState,
  signature: string | null | undefined,
): Promise<{ token: string } | { fields: CardEntries }> {
  const expiry = parseExpiry(card.expiry);
  const request: RequestInit = {
    method: "POST",
    headers: {
      "content-type": "application/json",
      ...(signature && { "caller-identification-signature": signature }),
    },
    body: JSON.stringify({
      card: {
        number: card.number,
        name: card.name.trim(),
        expiryMonth: expiry?.month,
        expiryYear: expiry?.year,
        verificationCode: card.cvc,
      },
      scope: getHostname(WEB_SITES.app),
    }),
  };
  const response = await sendUntilAnswered(request);
  const answer = await response.json();
  if (response.ok && typeof answer.token === "string") return { token: answer.token };
  if (answer.fields) return { fields: answer.fields };
  throw new Error(`The card vault answered with ${response.status}`);
}

async function sendUntilAnswered(request: RequestInit) {
  const signal = AbortSignal.timeout(NETWORK_CONSTANTS.REQUEST_TIMEOUT_MILLIS);
  for (let retry = 0; ; retry++) {
    if (retry >= PEMMIC_RETRY_COUNT_TO_START_DELAY) await sleep(PEMMIC_RETRY_DELAY);
    const isLast = retry === PEMMIC_RETRY_COUNT || signal.aborted;
    try {
      const response = await fetch(NETWORK_CONSTANTS.PEMMIC_URL, { ...request, signal });
      if (response.status < 500 || isLast) return response;
    } catch (error) {
      if (isLast || signal.aborted) throw error;
    }
  }
}
