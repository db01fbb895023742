import { Observability } from "@/observability/client";
import type { BatchMiddlewareAsyncStorage } from "./BatchMiddlewareAsyncStorage";
import { isPassing } from "./errors";
import type { Middleware, Next, ProtoEnvelope, ProtoLogger } from "./types";

const TAG = "BatchMiddleware";

const WAIT_MS = 3000;
const WAIT_AFTER_FAILURE_MS = 30_000;

/** While the collector is out of reach, the oldest make room. */
const MAX_WAITING = 1000;
/** Keeps the stored text well below what Android can read back. */
const MAX_STORED = 300;

export interface BatchOptions {
  /** How many envelopes go out together. */
  maxQueueSize?: number;
}

interface Setup extends BatchOptions {
  storage: Pick<BatchMiddlewareAsyncStorage, "get" | "set" | "clear">;
  logger: ProtoLogger;
}

/**
 * Holds envelopes for a moment and sends them together. An envelope counts as produced once it is held: what
 * does not get through stays here, also for the next run of the app, and is sent again later.
 */
export class BatchMiddleware implements Middleware {
  private waiting: ProtoEnvelope[] = [];
  private readonly underway = new Set<ProtoEnvelope[]>();
  private readonly restored: Promise<void>;
  private storing?: Promise<void>;
  private isAnyStored = false;
  private timer?: ReturnType<typeof setTimeout>;
  private next?: Next;
  private isCollectorUp = true;

  constructor(private readonly setup: Setup) {
    this.restored = this.restore();
  }

  async do(envelopes: ProtoEnvelope[], next: Next) {
    this.next = next;
    this.hold(envelopes);
    this.sendInTime();
  }

  /**
   * Stores first. A browser that is closing the page gets no further, and the next run sends the envelopes: a
   * request begun now would go out without its answer being heard, and they would be sent twice.
   */
  flush() {
    if (this.waiting.length === 0) return;
    this.store();
    setTimeout(() => {
      while (this.next && this.waiting.length > 0) void this.send(this.next);
    });
  }

  private get size() {
    return this.setup.maxQueueSize ?? 50;
  }

  private hold(envelopes: ProtoEnvelope[]) {
    this.waiting.push(...envelopes);
    if (this.waiting.length > MAX_WAITING) this.waiting.splice(0, this.waiting.length - MAX_WAITING);
  }

  /** One list after another, unless it is time to flush: a slow collector is not asked for more. */
  private sendInTime() {
    const { next } = this;
    if (!next || this.underway.size > 0 || this.waiting.length === 0) return;
    if (this.isCollectorUp && this.waiting.length >= this.size) void this.send(next);
    else {
      const wait = this.isCollectorUp ? WAIT_MS : WAIT_AFTER_FAILURE_MS;
      this.timer ??= setTimeout(() => this.send(next), wait);
    }
  }

  private async send(next: Next) {
    clearTimeout(this.timer);
    this.timer = undefined;
    const envelopes = this.waiting.splice(0, this.size);
    this.underway.add(envelopes);
    try {
      await next(envelopes);
      this.isCollectorUp = true;
    } catch (error) {
      this.isCollectorUp = !isPassing(error);
      if (this.isCollectorUp) {
        Observability.logger.error({ tags: [TAG], message: "The collector refused events", error });
      } else {
        // They queue up behind the others, which may fare better.
        this.hold(envelopes);
        this.log(`${envelopes.length} envelope(s) wait for another try`, error);
      }
    }
    this.underway.delete(envelopes);
    if (this.isAnyStored || !this.isCollectorUp) this.store();
    this.sendInTime();
  }

  /** Leaves what is not sent yet for the next run. Costly: only when the app is left or nothing gets through. */
  private store() {
    this.storing ??= this.restored
      .then(() => {
        this.storing = undefined;
        const unsent = [...this.underway, this.waiting].flat().slice(-MAX_STORED);
        this.isAnyStored = unsent.length > 0;
        return this.isAnyStored ? this.setup.storage.set(unsent) : this.setup.storage.clear();
      })
      .catch((error) => this.log("Could not store the envelopes", error));
  }

  private async restore() {
    const { storage } = this.setup;
    try {
      const stored = await storage.get();
      this.isAnyStored = stored.length > 0;
      this.waiting.unshift(...stored);
      this.sendInTime();
    } catch (error) {
      this.log("Dropped stored envelopes that cannot be read", error);
      await storage.clear().catch(() => undefined);
    }
  }

  private log(message: string, error: unknown) {
    this.setup.logger({ tags: [TAG], message, error });
  }
}
