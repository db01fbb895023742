import { FLAG_LEVEL_ALL, FLAG_SOURCE_ALL } from "../logging/footprint";
import type {
  Analytics,
  AnalyticsHandler,
  Logger,
  LogHandler,
  Meter,
  MetricHandler,
  ObservabilityClient,
  Tracer,
  TracerHandler,
  UpdateGlobals,
} from "../types";
import { type AnyOperation, GLOBALS_OPERATIONS, type RecordingFacility } from "./facility";
import { sampleLoggerStartOptions, sampleStartOptions } from "./samples";

/** Makers of an observability layer whose every operation only records that it was called. */
export function createRecordingFactories<Recording extends AnyOperation>({
  record,
}: Pick<RecordingFacility<Recording>, "record">) {
  const recordings = <Operation extends string>(...operations: readonly Operation[]) =>
    Object.fromEntries(operations.map((name) => [name, record()])) as Record<Operation, Recording>;

  const globals = factoryOf<UpdateGlobals>()(() => recordings(...GLOBALS_OPERATIONS));
  const handler = (className: string) => ({
    className,
    globals: globals(),
    preProcess: <Seen>(seen: Seen) => seen,
    postProcess() {},
    ...recordings("handleEvent", "flush"),
  });

  const logger = factoryOf<Logger>()(() => ({
    className: "RecordingLogger",
    startOptions: sampleLoggerStartOptions(),
    ...recordings("start", "debug", "error", "info", "warn", "clear", "flush"),
  }));
  const meter = factoryOf<Meter>()(() => ({
    className: "RecordingMeter",
    startOptions: sampleStartOptions(),
    ...recordings("start", "increment", "add", "recordHistogram", "recordGauge", "flush"),
  }));
  const analytics = factoryOf<Analytics>()(() => ({
    className: "RecordingAnalytics",
    startOptions: sampleStartOptions(),
    ...recordings("start", "track", "trackScreenView", "trackUserInteraction", "flush"),
  }));
  const tracer = factoryOf<Tracer>()(() => ({
    className: "RecordingTracer",
    startOptions: sampleStartOptions(),
    ...recordings("start", "startSpan", "addEvent", "endSpan", "flush"),
  }));
  const client = factoryOf<ObservabilityClient>()(() => ({
    logger: logger(),
    meter: meter(),
    analytics: analytics(),
    tracer: tracer(),
    globals: globals(),
    ...recordings("start", "flush", "sendDiagnostics"),
    ...recordings("bindLogger", "bindMeter", "bindAnalytics", "bindTracer"),
  }));

  return {
    client,
    globals,
    logger,
    meter,
    analytics,
    tracer,
    logHandler: factoryOf<LogHandler>()(() => ({
      ...handler("RecordingLogHandler"),
      ...recordings("clear"),
      footprint: FLAG_SOURCE_ALL | FLAG_LEVEL_ALL,
    })),
    metricHandler: factoryOf<MetricHandler>()(() => handler("RecordingMetricHandler")),
    analyticsHandler: factoryOf<AnalyticsHandler>()(() => handler("RecordingAnalyticsHandler")),
    tracerHandler: factoryOf<TracerHandler>()(() => handler("RecordingTracerHandler")),
  };
}

/** Called in two steps, because the part is named and the type of its defaults is found. */
const factoryOf =
  <Part>() =>
  <Defaults extends Part>(makeDefaults: () => Defaults) =>
  <Overrides extends Partial<Part> = object>(overrides?: Overrides) =>
    ({ ...makeDefaults(), ...overrides }) as Defaults & Overrides;
