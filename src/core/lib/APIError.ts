interface APIErrorDetails {
  message?: string;
  /** A code. */
  error?: string;
  userError?: unknown;
}

/** A service said no. Carries what it said, or the error it threw. */
export class APIError extends Error {
  override name = "APIError";
  readonly error?: string;
  readonly userError?: unknown;

  constructor(
    readonly details: APIErrorDetails,
    message: string,
  ) {
    super(message, { cause: details });
    this.error = details.error;
    this.userError = details.userError;
  }
}
