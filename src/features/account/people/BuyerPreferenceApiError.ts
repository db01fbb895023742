/** What the server has against something that the user said of a person. */
export class BuyerPreferenceApiError extends Error {
  override name = "BuyerPreferenceApiError";

  constructor(
    message: string,
    readonly error: Error | readonly string[],
  ) {
    super(message);
  }

  /** For the user. */
  get errorMessage() {
    return this.error instanceof Error ? this.error.message : this.error.join(", ");
  }
}
