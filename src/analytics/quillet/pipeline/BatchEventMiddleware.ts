import {
  isCompositeQuilletEvent,
  type Middleware,
  type Next,
  type QuilletEvent,
  type QuilletMessage,
} from "../client/types";

const MAX_EVENTS = 50;
const MAX_WAIT_MS = 3000;

/** Holds events for a moment and sends them together. An event counts as produced once it is held. */
export class BatchEventMiddleware implements Middleware {
  private held: QuilletEvent[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  private next?: Next;

  async do(value: QuilletMessage, next: Next) {
    if (!isCompositeQuilletEvent(value)) return next(value);
    this.next = next;
    this.held.push(value);
    if (this.held.length >= MAX_EVENTS) this.flush();
    else this.timer ??= setTimeout(() => this.flush(), MAX_WAIT_MS);
  }

  flush() {
    clearTimeout(this.timer);
    this.timer = undefined;
    if (this.held.length === 0) return;
    const events = this.held;
    this.held = [];
    // What was refused has been reported by then, and what could not be sent in all retries is given up.
    this.next?.({ events }).catch(() => undefined);
  }
}
