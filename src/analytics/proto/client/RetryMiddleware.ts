import { sleep } from "@/core/lib/sleep";
import { isPassing } from "./errors";
import type { Middleware, Next, ProtoEnvelope, ProtoLogger } from "./types";

const FIRST_PAUSE_MS = 1000;

export interface RetryOptions {
  maxRetries?: number;
}

/** Tries again, each time after twice the pause, for as long as that may help. */
export class RetryMiddleware implements Middleware {
  private readonly maxRetries: number;
  private readonly logger: ProtoLogger;

  constructor({ maxRetries = 3, logger }: RetryOptions & { logger: ProtoLogger }) {
    this.maxRetries = maxRetries;
    this.logger = logger;
  }

  async do(envelopes: ProtoEnvelope[], next: Next) {
    for (let retry = 0; ; retry++) {
      try {
        return await next(envelopes);
      } catch (error) {
        if (retry >= this.maxRetries || !isPassing(error)) throw error;
        this.logger({ tags: ["RetryMiddleware"], message: `Retry ${retry + 1} follows`, error });
        await sleep(FIRST_PAUSE_MS * 2 ** retry);
      }
    }
  }

  flush() {}
}
