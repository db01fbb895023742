// What a client that binds a meter or a tracer hands its events to.

export type AttributeValue = string | number | boolean;
export type BridgeAttributes = Record<string, AttributeValue>;

/**
 * The constant and the type share one name, so `SpanKind.Client` works as a value and `SpanKind`
 * as the union of those values.
 */
export const SpanKind = {
  Unspecified: "Unspecified",
  Client: "Client",
  Server: "Server",
  Producer: "Producer",
  Consumer: "Consumer",
  Internal: "Internal",
} as const;
export type SpanKind = (typeof SpanKind)[keyof typeof SpanKind];

export type OtlpEnvironmentType = "development" | "production";
export type LogSeverity = "DEBUG" | "INFO" | "WARN" | "ERROR";

export interface LogRecord {
  severity: LogSeverity;
  body: string;
  attributes: BridgeAttributes;
}

/**
 * `identifier` is the key under which `Span.get` later finds the started span; `startTimeMs` is in
 * milliseconds.
 */
export interface SpanBuilder {
  name: string;
  identifier: string;
  startTimeMs: number;
  parentIdentifier?: string;
  spanKind: SpanKind;
  attributes: BridgeAttributes;
}

export interface OpenTelemetry {
  emitDoubleCounter(name: string, value: number, attributes: BridgeAttributes): Promise<void>;
  emitDoubleHistogram(name: string, value: number, attributes: BridgeAttributes): Promise<void>;
  emitDoubleGauge(name: string, value: number, attributes: BridgeAttributes): Promise<void>;
  /** Makes the span known to `Span.get` until it ends. */
  startSpan(span: SpanBuilder): Promise<void>;
  forceFlush(): Promise<void>;
}

/**
 * What the bridge supplies for one span; `Span` passes its calls on to it.
 */
interface SpanOperations {
  addEvent(name: string, timeMs: number, attributes: BridgeAttributes): Promise<void>;
  setAttributes(attributes: BridgeAttributes): void;
  endSpan(timeMs: number): Promise<void>;
}

/** A started span. The bridge makes one in `startSpan`. */
export class Span {
  /**
   * Shared by the whole program: the constructor adds a span and `endSpan` takes it out.
   */
  private static readonly started = new Map<string, Span>();

  /**
   * Throws for an identifier that was never started and for one that has already ended.
   */
  static get(identifier: string) {
    const span = Span.started.get(identifier);
    if (!span) throw new Error(`No span was started as ${identifier}`);
    return span;
  }

  constructor(
    private readonly identifier: string,
    private readonly operations: SpanOperations,
  ) {
    // A second span with the same identifier takes the place of the first in the map.
    Span.started.set(identifier, this);
  }

  addEvent(name: string, timeMs: number, attributes: BridgeAttributes) {
    return this.operations.addEvent(name, timeMs, attributes);
  }

  setAttributes(attributes: BridgeAttributes) {
    this.operations.setAttributes(attributes);
  }

  async endSpan(timeMs: number) {
    // Removed before the bridge is called, so the span is gone from `get` even if ending it fails.
    // Last attributes must therefore be set before this call.
    Span.started.delete(this.identifier);
    await this.operations.endSpan(timeMs);
  }
}
