/*
 * Turns the start, the events and the end of a tracer's span into calls on OpenTelemetry. The
 * three operations arrive as separate events, tied together by their identifier: the start
 * registers the span under it, and the later ones look the span up again. So a span must be
 * started before anything else refers to it.
 */
import { logTheLogger } from "../crash/logTheLogger";
import { InterceptedHandler } from "../facets/InterceptedHandler";
import { InMemoryUpdateGlobals } from "../globals";
import type { HandlerInterceptor, ObservabilityApplication, TracerEvent, TracerHandler } from "../types";
import { buildOpenTelemetryTracerAttributes, convertGlobalsToOpenTelemetryAttributes } from "./attributes";
import { type OpenTelemetry, Span, SpanKind } from "./bridge";

interface Options {
  openTelemetry: OpenTelemetry;
  application: ObservabilityApplication;
  interceptors?: HandlerInterceptor<TracerEvent>[];
}

const spanKinds: Record<string, SpanKind> = {
  CLIENT: SpanKind.Client,
  SERVER: SpanKind.Server,
  PRODUCER: SpanKind.Producer,
  CONSUMER: SpanKind.Consumer,
  INTERNAL: SpanKind.Internal,
};

/** Hands the spans of a tracer to OpenTelemetry. A span ends with the globals of that moment. */
export class OpenTelemetryTracerHandler extends InterceptedHandler<TracerEvent> implements TracerHandler {
  readonly className = "OpenTelemetryTracerHandler";
  /**
   * One store shared through the class, so other users of the instance see the same values.
   */
  readonly globals = InMemoryUpdateGlobals.Instance;
  private readonly openTelemetry: OpenTelemetry;
  private readonly application: ObservabilityApplication;

  constructor({ openTelemetry, application, interceptors }: Options) {
    super(interceptors);
    this.openTelemetry = openTelemetry;
    this.application = application;
  }

  /**
   * Kinds are matched in capitals. "CLIENT" gives `SpanKind.Client`, while "client" or a missing
   * kind gives `Unspecified`.
   */
  mapTracerSpanKindToSpanKind = (kind?: string): SpanKind => spanKinds[kind ?? ""] ?? SpanKind.Unspecified;

  handleEvent(event: TracerEvent) {
    // Read before the interceptors run, so the values are those held when the event arrived.
    const globals = convertGlobalsToOpenTelemetryAttributes(this.application, this.globals.values);
    // Interceptors can drop the event but not change it: all values are the given event's.
    return this.intercept(event, () => this.trace(event, globals));
  }

  private async trace(
    event: TracerEvent,
    globals: ReturnType<typeof convertGlobalsToOpenTelemetryAttributes>,
  ) {
    const { operation, identifier, name, parentIdentifier, spanKind } = event;
    // A time given by the caller wins, even 0, over the time at which the event was made.
    const timeMs = event.timestamp ?? event.createdTimeMs;
    const attributes = buildOpenTelemetryTracerAttributes(event);
    switch (operation) {
      case "START_SPAN":
        return this.openTelemetry.startSpan({
          name,
          identifier,
          startTimeMs: timeMs,
          parentIdentifier,
          spanKind: this.mapTracerSpanKindToSpanKind(spanKind),
          attributes,
        });
      case "ADD_EVENT":
        return Span.get(identifier).addEvent(name, timeMs, attributes);
      case "END_SPAN": {
        const span = Span.get(identifier);
        // Set before the span ends, because an ended span takes no more attributes. The globals
        // are spread last and win over attributes of the same name.
        span.setAttributes({ ...attributes, ...globals });
        return span.endSpan(timeMs);
      }
    }
  }

  async flush() {
    // Started without waiting, so a failure is handled here and never rejects `flush`.
    this.openTelemetry
      .forceFlush()
      .catch((error) => logTheLogger.logError({ message: "Failed to flush OpenTelemetry traces", error }));
  }
}
