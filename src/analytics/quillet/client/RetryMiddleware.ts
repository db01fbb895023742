/*
 * Calls the rest of the chain until it succeeds, is refused or has used up its attempts; then one
 * error lists what went wrong each time.
 */
import { withoutSecrets } from "@/core/secrets";
import { isRefusal, QuilletRetriesExceededError } from "./errors";
import type { Middleware, Next, QuilletMessage } from "./types";

/** Tries again, each time after twice the wait. What the collector refuses is not tried again. */
export class RetryMiddleware implements Middleware {
  constructor(
    private readonly maxRetries = 3,
    private readonly delayMs = 150,
  ) {}

  async do(value: QuilletMessage, next: Next) {
    let attempts = "";
    // The first call counts as well: a maxRetries of 3 means three calls in all, and 0 means none.
    for (let attempt = 0; attempt < this.maxRetries; attempt++) {
      try {
        // Without the await, a rejection would leave this method uncaught and unrepeated.
        return await next(value);
      } catch (error) {
        if (isRefusal(error)) throw error;
        const message = error instanceof Error ? error.message : String(error);
        attempts += ` Retry count:${attempt + 1} Error msg:${message}\n`;
        // With 4 attempts and 200 ms the waits are 200, 400, 800 and 1600 ms. The last failure is
        // waited out too, so giving up takes at least 3 seconds.
        await new Promise((resolve) => setTimeout(resolve, this.delayMs * 2 ** attempt));
      }
    }
    throw new QuilletRetriesExceededError(
      new Error(
        this.maxRetries > 0
          ? `Retry count of ${this.maxRetries} exceeded. Failed with error: \n${attempts} Aborting request for ${JSON.stringify(withoutSecrets(value))}`
          : "",
      ),
    );
  }
}
