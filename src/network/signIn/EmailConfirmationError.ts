export const EmailConfirmationErrorReason = {
  NO_SIGNUP_SECRET_PROVIDED: "NO_SIGNUP_SECRET_PROVIDED",
  NO_SIGNUP_TOKEN_FOUND: "NO_SIGNUP_TOKEN_FOUND",
  USER_ERROR: "USER_ERROR",
  NO_AUTH_PAYLOAD: "NO_AUTH_PAYLOAD",
  NO_USER_RETURNED: "NO_USER_RETURNED",
  SERVER_ERROR: "SERVER_ERROR",
} as const;
export type EmailConfirmationErrorReason = keyof typeof EmailConfirmationErrorReason;

/** An old link, or one opened on another phone: nothing is wrong with the app. */
const OF_THE_LINK: readonly EmailConfirmationErrorReason[] = [
  "NO_SIGNUP_SECRET_PROVIDED",
  "NO_SIGNUP_TOKEN_FOUND",
  "USER_ERROR",
];

/** Why a mailed link did not sign the user in. */
export class EmailConfirmationError extends Error {
  override name = "EmailConfirmationError";

  constructor(
    readonly reason: EmailConfirmationErrorReason,
    message: string,
    options?: ErrorOptions,
  ) {
    super(`Email Confirmation Error: ${message}`, options);
  }

  /** Only another link helps. */
  get isLinkUseless() {
    return OF_THE_LINK.includes(this.reason);
  }

  toJSON() {
    return { name: this.name, reason: this.reason, message: this.message };
  }
}
