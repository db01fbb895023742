/** For a failure that was dealt with and is only reported. */
export class HandledError extends Error {
  override name = "HandledError";

  constructor(message: string, cause: unknown) {
    super(message, { cause });
  }
}
