/*
 * Passes each meter event, once the interceptors have had it, to the OpenTelemetry call that fits
 * its type. Name, value and attributes come from the intercepted record, so whatever an
 * interceptor changes is what gets emitted.
 */
import { logTheLogger } from "../crash/logTheLogger";
import { InterceptedHandler } from "../facets/InterceptedHandler";
import { EmptyUpdateGlobals } from "../globals";
import type { HandlerInterceptor, MeterEvent, MetricHandler } from "../types";
import { buildOpenTelemetryMetricsAttributes, buildOpenTelemetryMetricsStringAttributes } from "./attributes";
import type { OpenTelemetry } from "./bridge";

interface Options {
  openTelemetry: OpenTelemetry;
  interceptors?: HandlerInterceptor<MeterEvent>[];
}

/** Hands the events of a meter to OpenTelemetry. */
export class OpenTelemetryMetricsHandler extends InterceptedHandler<MeterEvent> implements MetricHandler {
  readonly className = "OpenTelemetryMetricsHandler";
  /**
   * Attributes are built from the record alone, so this handler needs no store that keeps values.
   */
  readonly globals = EmptyUpdateGlobals.Instance;
  private readonly openTelemetry: OpenTelemetry;

  constructor({ openTelemetry, interceptors }: Options) {
    super(interceptors);
    this.openTelemetry = openTelemetry;
  }

  handleEvent(event: MeterEvent) {
    return this.intercept(event, (record) => {
      const { name, value } = record;
      switch (record.type) {
        case "counter":
          return this.openTelemetry.emitDoubleCounter(
            name,
            value,
            buildOpenTelemetryMetricsAttributes(record),
          );
        case "histogram":
          return this.openTelemetry.emitDoubleHistogram(
            name,
            value,
            buildOpenTelemetryMetricsAttributes(record),
          );
        // Gauges take their attributes from the string builder, unlike counters and histograms.
        case "gauge":
          return this.openTelemetry.emitDoubleGauge(
            name,
            value,
            buildOpenTelemetryMetricsStringAttributes(record),
          );
      }
    });
  }

  async flush() {
    // Not awaited: `flush` resolves without waiting for the export, so a failure has to be caught
    // here, where no caller could see it.
    this.openTelemetry
      .forceFlush()
      .catch((error) => logTheLogger.logError({ message: "Failed to flush OpenTelemetry metrics", error }));
  }
}
