/*
 * Provides a logger, meter, analytics and tracer that accept every call and do nothing, so callers
 * need no check for a missing facet. Each class has one shared `Instance`, and all report start
 * options with no handlers and an unknown application.
 */
import {
  type Analytics,
  type FacetStartOptions,
  type Logger,
  type LogRecord,
  type Meter,
  type Metric,
  type ObservabilityApplication,
  ObservabilityEnvironment,
  type SpanEnd,
  type SpanEvent,
  type SpanStart,
  type Tracer,
} from "../types";

/**
 * Complete, so that code reading the application from a facet's options finds each field filled.
 */
const UNKNOWN_APPLICATION: ObservabilityApplication = {
  name: "unknown",
  version: "unknown",
  useragent: "unknown",
  os: "unknown",
  osVersion: "unknown",
  buildType: "development",
  buildVersion: "0.0.0",
  buildNumber: 0,
  buildIdentifier: "unknown",
  bundleIdentifier: "unknown",
  deviceManufacturer: "unknown",
  deviceModel: "unknown",
  deviceLocale: "unknown",
  nativeCommitHash: "unknown",
  jsCommitHash: "unknown",
  extras: {},
};

/**
 * With `never` as the handler type and an empty list, this one object fits the meter, analytics
 * and tracer alike. They share it, so it must not be changed.
 */
const startOptions: FacetStartOptions<never> = {
  environment: ObservabilityEnvironment.Development,
  application: UNKNOWN_APPLICATION,
  devOptions: { handlersDisabled: true },
  handlers: [],
};

// These stand in until the start-up has bound the real facets, and for those that it never binds.

export class EmptyLogger implements Logger {
  static readonly Instance = new EmptyLogger();
  readonly className = "EmptyLogger";
  /**
   * The logger's options need more fields. `devOptions` is replaced as a whole by the spread, so
   * `handlersDisabled` has to be repeated.
   */
  readonly startOptions = {
    ...startOptions,
    devOptions: { handlersDisabled: true, tags: [] },
    rnHandlersFootprint: 0,
  };
  start() {}
  debug(_record: LogRecord) {}
  info(_record: LogRecord) {}
  warn(_record: LogRecord) {}
  error(_record: LogRecord) {}
  clear() {}
  flush() {}
}

export class EmptyMeter implements Meter {
  static readonly Instance = new EmptyMeter();
  readonly className = "EmptyMeter";
  readonly startOptions = startOptions;
  start() {}
  increment(_metric: Metric) {}
  add(_metric: Metric) {}
  recordHistogram(_metric: Metric) {}
  recordGauge(_metric: Metric) {}
  flush() {}
}

export class EmptyAnalytics implements Analytics {
  static readonly Instance = new EmptyAnalytics();
  readonly className = "EmptyAnalytics";
  readonly startOptions = startOptions;
  start() {}
  track(_payload: object) {}
  trackScreenView(_fields: object) {}
  trackUserInteraction(_fields: object) {}
  flush() {}
}

export class EmptyTracer implements Tracer {
  static readonly Instance = new EmptyTracer();
  readonly className = "EmptyTracer";
  readonly startOptions = startOptions;
  start() {}
  /**
   * Still resolves to a string, so callers can await it and pass the result to `addEvent` and
   * `endSpan`, which ignore it here.
   */
  async startSpan(_span: SpanStart) {
    return "";
  }
  addEvent(_event: SpanEvent) {}
  endSpan(_span: SpanEnd) {}
  flush() {}
}
