/*
 * Turns span calls into tracer events that are tied together by the identifier from `startSpan`;
 * callers pass it on to later calls.
 */
import { randomUUID } from "@/platform/random";
import type { EventStamp, SpanEnd, SpanEvent, SpanStart, Tracer, TracerEvent, TracerHandler } from "../types";
import { Facet } from "./Facet";

export class InternalTracer extends Facet<TracerEvent, TracerHandler> implements Tracer {
  readonly className = "InternalTracer";

  async startSpan(span: SpanStart) {
    const identifier = randomUUID();
    // Waits until every handler has settled, so the span is known to them before the caller can
    // use its identifier. A failing handler is logged and doesn't reject this.
    await this.trace({ operation: "START_SPAN", identifier, ...span });
    return identifier;
  }

  addEvent(event: SpanEvent) {
    void this.trace({ operation: "ADD_EVENT", ...event });
  }

  endSpan(span: SpanEnd) {
    void this.trace({ operation: "END_SPAN", name: "", ...span });
  }

  private trace(event: Omit<TracerEvent, keyof EventStamp | "handlerMetadata">) {
    return this.deliver(event, (handler, delivered, error) => ({
      message: `[${handler.className}] Failed to handle tracer event`,
      metadata: { ...delivered },
      error,
    }));
  }
}
