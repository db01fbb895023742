import { connection } from "@/platform/connection";
import type { EventStorage } from "./EventStorage";

const WAIT_MS = 3000;
const WAIT_AFTER_FAILURE_MS = 30_000;

/** While the collector is out of reach, the oldest make room. */
const MAX_WAITING = 1000;
/** Keeps the stored text well below what Android can read back. */
const MAX_STORED = 300;

type Send<Event> = (events: Event[]) => Promise<unknown>;

interface Setup<Event> {
  storage: Pick<EventStorage<Event>, "get" | "set" | "clear">;
  /** How many events go out together. */
  size?: number;
  /** Whether the same events may get through later. Those that never will are dropped. */
  isPassing: (error: unknown) => boolean;
  onRefused?: (error: unknown) => void;
  log?: (message: string, error: unknown) => void;
  /** An event for which this says no is lost with the app. */
  isStorable?: (event: Event) => boolean;
}

/**
 * Holds events for a moment and sends them together. What does not get through stays here, also for the next run
 * of the app, and is sent again later.
 */
export class Outbox<Event> {
  private waiting: Event[] = [];
  private readonly underway = new Set<Event[]>();
  private readonly restored: Promise<void>;
  private storing?: Promise<void>;
  private isAnyStored = false;
  private timer?: ReturnType<typeof setTimeout>;
  private next?: Send<Event>;
  private isCollectorUp = true;

  constructor(private readonly setup: Setup<Event>) {
    this.restored = this.restore();
    connection.subscribe(({ isConnected }) => {
      if (isConnected && !this.isCollectorUp) this.tryAgain();
    });
  }

  add(events: Event[], next: Send<Event>) {
    this.next = next;
    this.hold(events);
    this.sendInTime();
  }

  /**
   * Sends without waiting, before the app may be stopped. Stores first, also what is under way and may not
   * arrive. A browser that is closing the page gets no further, and the next run sends the events: a request
   * begun now would go out without its answer being heard, and they would be sent twice.
   */
  flush() {
    if (this.waiting.length === 0 && this.underway.size === 0) return;
    this.store();
    setTimeout(() => {
      while (this.next && this.waiting.length > 0) void this.send(this.next);
    });
  }

  private get size() {
    return this.setup.size ?? 50;
  }

  private hold(events: Event[]) {
    this.waiting.push(...events);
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

  private tryAgain() {
    this.isCollectorUp = true;
    clearTimeout(this.timer);
    this.timer = undefined;
    this.sendInTime();
  }

  private async send(next: Send<Event>) {
    clearTimeout(this.timer);
    this.timer = undefined;
    const events = this.waiting.splice(0, this.size);
    this.underway.add(events);
    try {
      await next(events);
      this.isCollectorUp = true;
    } catch (error) {
      this.isCollectorUp = !this.setup.isPassing(error);
      if (this.isCollectorUp) this.setup.onRefused?.(error);
      else {
        // They queue up behind the others, which may fare better.
        this.hold(events);
        this.setup.log?.(`${events.length} event(s) wait for another try`, error);
      }
    }
    this.underway.delete(events);
    if (this.isAnyStored || !this.isCollectorUp) this.store();
    this.sendInTime();
  }

  /** Leaves what is not sent yet for the next run. Costly: only when the app is left or nothing gets through. */
  private store() {
    const { storage, isStorable = () => true } = this.setup;
    this.storing ??= this.restored
      .then(() => {
        this.storing = undefined;
        const unsent = [...this.underway, this.waiting].flat().filter(isStorable).slice(-MAX_STORED);
        this.isAnyStored = unsent.length > 0;
        return this.isAnyStored ? storage.set(unsent) : storage.clear();
      })
      .catch((error) => this.setup.log?.("Could not store the events", error));
  }

  private async restore() {
    const { storage } = this.setup;
    try {
      const stored = await storage.get();
      this.isAnyStored = stored.length > 0;
      this.waiting.unshift(...stored);
      this.sendInTime();
    } catch (error) {
      this.setup.log?.("Dropped stored events that cannot be read", error);
      await storage.clear().catch(() => undefined);
    }
  }
}
