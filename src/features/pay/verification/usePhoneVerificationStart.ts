import type { PageType } from "@/core/currentPage/pageType";

/** Why the phone number's verification failed. The server sends the first two as its error's message. */
export const PhoneVerificationErrorType = {
  sms_limit_exceeded: "sms_limit_exceeded",
  submit_code_without_token: "submit_code_without_token",
  invalid_completion_token: "invalid_completion_token",
} as const;

interface Options {
  /** "confirm": for the number that the wallet holds already. */
  mode?: "confirm" | "set";
  pageType?: PageType;
}

// TODO(pay): sends nothing yet.
export const usePhoneVerificationStart = (_options: Options) => ({
  /** Answers the completion token, and the number that the code went to. */
  sendCode: async (): Promise<[completionToken?: string, userPhoneNumber?: string]> => [],
  removePhoneNumber: async () => {},
});
