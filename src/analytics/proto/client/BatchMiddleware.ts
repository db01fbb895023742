import { Observability } from "@/observability/client";
import { Outbox } from "../../outbox/Outbox";
import type { BatchMiddlewareAsyncStorage } from "./BatchMiddlewareAsyncStorage";
import { isPassing } from "./errors";
import type { Middleware, Next, ProtoEnvelope, ProtoLogger } from "./types";

const TAG = "BatchMiddleware";

export interface BatchOptions {
  /** How many envelopes go out together. */
  maxQueueSize?: number;
}

interface Setup extends BatchOptions {
  storage: Pick<BatchMiddlewareAsyncStorage, "get" | "set" | "clear">;
  logger: ProtoLogger;
}

/** Sends envelopes together. One counts as produced once it is held. */
export class BatchMiddleware implements Middleware {
  private readonly outbox: Outbox<ProtoEnvelope>;

  constructor({ maxQueueSize, storage, logger }: Setup) {
    this.outbox = new Outbox({
      storage,
      size: maxQueueSize,
      isPassing,
      onRefused: (error) =>
        Observability.logger.error({ tags: [TAG], message: "The collector refused events", error }),
      log: (message, error) => logger({ tags: [TAG], message, error }),
    });
  }

  async do(envelopes: ProtoEnvelope[], next: Next) {
    this.outbox.add(envelopes, next);
  }

  flush() {
    this.outbox.flush();
  }
}
