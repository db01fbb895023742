import { t } from "@/core/i18n/translator";

/** Why the phone number's verification failed. The server sends the first two as its error's message. */
export const PhoneVerificationErrorType = {
  sms_limit_exceeded: "sms_limit_exceeded",
  submit_code_without_token: "submit_code_without_token",
  invalid_completion_token: "invalid_completion_token",
} as const;

/** The server refused. Its message is one of the types, or a text of the server's. */
export class PhoneVerificationError extends Error {
  override name = "PhoneVerificationError";
}

export type VerificationPayload = { userErrors: readonly { message: string }[] } | null | undefined;

/** Throws what the server has against a request. */
export function throwRefusal(payload: VerificationPayload) {
  const refusal = payload?.userErrors[0];
  if (refusal) throw new PhoneVerificationError(refusal.message);
}

const texts: Record<string, string> = {
  invalid_phone: "EnterPhoneNumber.Errors.InvalidPhone",
  phone_limit_reached: "EnterPhoneNumber.Errors.PhoneLimitReached",
  [PhoneVerificationErrorType.sms_limit_exceeded]: "Pay.VerifyStart.ErrorAlert.DescriptionSmsLimitExceeded",
  [PhoneVerificationErrorType.submit_code_without_token]:
    "Checkout.PhoneNumberVerification.CompletionTokenInvalid",
};

/** Why no code was sent, or why the one that was can't be checked any more. */
export function failureText(error: unknown) {
  const { message = "" } = Object(error) as { message?: string };
  return t((Object.hasOwn(texts, message) && texts[message]) || "Pay.VerifyStart.ErrorAlert.Description");
}
