import type { UserError } from "@/core/lib/userErrors";
import { PasskeyError, PasskeyErrorCode } from "@/platform/passkeys/errors";

interface Payload {
  userErrors: readonly UserError[];
}

/** The server's answer; fails with the message when it refused. */
export function accepted<Answer extends Payload>(answer: Answer | null | undefined, message: string): Answer {
  if (answer && answer.userErrors.length === 0) return answer;
  throw new PasskeyError({
    code: PasskeyErrorCode.InvalidResponse,
    message,
    userInfo: { errors: answer?.userErrors },
  });
}
