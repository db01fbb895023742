import type { ChallengeAnswer } from "@app/schema";
import {
  ThreeDSWebViewScreenStatus,
  type useThreeDSecure,
} from "@/features/pay/three-d-secure/useThreeDSecure";
import type { BankChallengeFragment } from "./installmentPayment.generated";

interface Answer {
  userErrors: readonly unknown[];
  challengeTemplate?: string | null;
  challengeContent?: readonly BankChallengeFragment[] | null;
}

type Result<Payload> =
  /** The server's last word. */
  | { payload: Payload }
  /** The user has left their bank's question, or the server names no page that asks it. */
  | { payload?: undefined; stopped: "by the user" | "without a question" };

/**
 * Sends something that a card's bank may want to ask its customer about, and after the question sends it again with
 * the answer. Only the server knows what the bank thinks, so that a page that was closed is an answer too.
 */
export async function sendThroughChallenges<Payload extends Answer>(
  authenticate: ReturnType<typeof useThreeDSecure>["authenticate"],
  send: (answers: ChallengeAnswer[] | null) => Promise<Payload>,
): Promise<Result<Payload>> {
  let answers: ChallengeAnswer[] | null = null;
  let hasUserLeft = false;
  for (;;) {
    const payload = await send(answers);
    if (payload.userErrors.length || payload.challengeTemplate !== "three_d_secure") return { payload };
    // Who has closed the page would otherwise get it again and again.
    if (hasUserLeft) return { stopped: "by the user" };
    const challenge = payload.challengeContent?.[0]?.challenges?.[0];
    if (!challenge?.redirectionUrl) return { stopped: "without a question" };
    const status = await authenticate({
      webViewUrl: challenge.redirectionUrl,
      expectedMessage: "3DS-authentication-complete",
    });
    hasUserLeft = status === ThreeDSWebViewScreenStatus.CANCEL;
    answers = [{ challengeId: challenge.id, token: challenge.token ?? "" }];
  }
}
