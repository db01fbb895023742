import type { ObservabilityError } from "./logging/text";

export const ObservabilityEnvironment = { Development: "development", Production: "production" } as const;
export type ObservabilityEnvironment =
  (typeof ObservabilityEnvironment)[keyof typeof ObservabilityEnvironment];

export const IdType = {
  Organization: "organization",
  Account: "account",
  Reze: "reze",
  User: "user",
  DeviceInstall: "device_install",
} as const;
export type IdType = (typeof IdType)[keyof typeof IdType];

export const TokenType = { Foreground: "foreground", Session: "session" } as const;
export type TokenType = (typeof TokenType)[keyof typeof TokenType];

export const ObservabilityFlagType = {
  Feature: "Feature",
  Beta: "Beta",
  Experiment: "Experiment",
  Other: "Other",
} as const;
export type ObservabilityFlagType = (typeof ObservabilityFlagType)[keyof typeof ObservabilityFlagType];

/** The payload field that tells screen views and interactions from other analytics events. */
export const AnalyticsEventPayloadTypeIdentifier = "@type";
export const AnalyticsEventTrackingType = { ScreenView: "screenView", Interaction: "interaction" } as const;
export type AnalyticsEventTrackingType =
  (typeof AnalyticsEventTrackingType)[keyof typeof AnalyticsEventTrackingType];

/** In rising order. */
export type LogLevel = "DEBUG" | "INFO" | "WARN" | "ERROR";
/** The code layer that raised an event. The facets here raise "RN" alone. */
export type EventSource = "RN" | "NATIVE" | "KMM" | "WEB";

type Fields = Record<string, unknown>;

export interface ObservabilityApplication {
  name: string;
  version: string;
  useragent: string;
  os: string;
  osVersion: string;
  buildType: string;
  buildVersion: string;
  buildNumber: number;
  buildIdentifier: string;
  bundleIdentifier: string;
  deviceManufacturer: string;
  deviceModel: string;
  deviceLocale: string;
  nativeCommitHash: string;
  jsCommitHash: string;
  extras: Record<string, string>;
}

// Globals

export interface ObservabilityFlag {
  type: ObservabilityFlagType;
  key: string;
  variant?: string | boolean;
}

export interface ObservabilityScreen {
  name: string;
  token: string;
  params?: Fields;
}

export interface ScreenDimensions {
  width: number;
  height: number;
}

export interface UpdateGlobalsValues {
  flags: Record<string, ObservabilityFlag>;
  ids: Partial<Record<IdType, string | number>>;
  currentScreen?: ObservabilityScreen;
  screenDimensions?: ScreenDimensions;
  tokens: Partial<Record<TokenType, string>>;
  other: Fields;
}

/** Where the app tells who uses it, and where in it they are. A sink that remembers answers what changed. */
export interface UpdateGlobals {
  setFlag(flag: ObservabilityFlag): unknown;
  clearFlag(flag: ObservabilityFlag): unknown;
  addFlags(flags: ObservabilityFlag[]): unknown;
  clearFlags(type?: ObservabilityFlagType): unknown;
  setCurrentScreen(screen?: ObservabilityScreen): unknown;
  setScreenDimensions(dimensions?: ScreenDimensions): unknown;
  setId(id: { type: IdType; value?: string | number }): unknown;
  setToken(token: { type: TokenType; value?: string }): unknown;
  setOther(values: Fields): unknown;
}

// Events

/** What a facet adds to every event that it takes. */
export interface EventStamp {
  createdTimeMs: number;
  application: ObservabilityApplication;
  source: EventSource;
}

interface HandledEvent extends EventStamp {
  /** Notes of the interceptors for their handler. */
  handlerMetadata?: Fields;
}

export interface LoggerEvent extends EventStamp {
  level: LogLevel;
  tags: string[];
  message: string;
  metadata?: Fields;
  error?: Error;
}

export interface LogHandlerEvent extends Omit<LoggerEvent, "error">, HandledEvent {
  error?: ObservabilityError;
}

export interface AnalyticsEvent extends HandledEvent {
  payload: Fields;
}

export interface MeterEvent extends HandledEvent {
  name: string;
  value: number;
  attributes?: Fields;
  type: "counter" | "histogram" | "gauge";
}

type TracerSpanKind = "CLIENT" | "SERVER" | "PRODUCER" | "CONSUMER" | "INTERNAL";

export interface TracerEvent extends HandledEvent {
  operation: "START_SPAN" | "ADD_EVENT" | "END_SPAN";
  identifier: string;
  name: string;
  parentIdentifier?: string;
  spanKind?: TracerSpanKind;
  timestamp?: number;
  attributes?: Fields;
}

// Handlers

/** Looks at what a handler is about to send: goes on with the record that it returns, or drops it. */
export interface HandlerInterceptor<Seen> {
  readonly className: string;
  preProcess(record: Seen): Seen | undefined;
  postProcess(record: Seen, isDropped: boolean): void;
}

/** `Seen` is what the interceptors see, where that is more than the event. */
export interface Handler<Handled, Seen = Handled> {
  readonly className: string;
  readonly globals: UpdateGlobals;
  handleEvent(event: Handled): Promise<void>;
  flush(): Promise<void>;
  preProcess(record: Seen): Seen | undefined;
  postProcess(record: Seen, isDropped: boolean): void;
}

export interface LogHandler extends Handler<LogHandlerEvent> {
  /** The levels and sources that it takes: see footprint.ts. */
  readonly footprint: number;
  clear(): void;
}
export type MetricHandler = Handler<MeterEvent>;
export type TracerHandler = Handler<TracerEvent>;
export type AnalyticsHandler = Handler<AnalyticsEvent, unknown>;

// Facets

export interface FacetStartOptions<AnyHandler> {
  environment: ObservabilityEnvironment;
  application: ObservabilityApplication;
  devOptions: { handlersDisabled: boolean };
  /** Each event is handed out in this order. */
  handlers: AnyHandler[];
}
export type MeterStartOptions = FacetStartOptions<MetricHandler>;
export type AnalyticsStartOptions = FacetStartOptions<AnalyticsHandler>;
export type TracerStartOptions = FacetStartOptions<TracerHandler>;
export interface LoggerStartOptions extends FacetStartOptions<LogHandler> {
  /** With `tags`, only the debug records that carry one of them are kept. */
  devOptions: { handlersDisabled: boolean; tags: string[] };
  rnHandlersFootprint: number;
}

interface Facet<StartOptions> {
  readonly className: string;
  readonly startOptions: StartOptions;
  start(): void;
  /** Asks every handler to send what it holds, without waiting. */
  flush(): void;
}

export interface LogRecord {
  tags: string[];
  message: string;
  metadata?: Fields;
}
export interface FailureLogRecord extends LogRecord {
  error?: unknown;
}

export interface Logger extends Facet<LoggerStartOptions> {
  debug(record: LogRecord): void;
  info(record: LogRecord): void;
  warn(record: FailureLogRecord): void;
  error(record: FailureLogRecord): void;
  clear(): void;
}

export interface Metric {
  name: string;
  attributes?: Fields;
}
export interface MetricValue extends Metric {
  value: number;
}

export interface Meter extends Facet<MeterStartOptions> {
  increment(metric: Metric): void;
  add(metric: MetricValue): void;
  recordHistogram(metric: MetricValue): void;
  recordGauge(metric: MetricValue): void;
}

export interface Analytics extends Facet<AnalyticsStartOptions> {
  track(payload: Fields): void;
  trackScreenView(fields: Fields): void;
  trackUserInteraction(fields: Fields): void;
}

type SpanFields = Pick<TracerEvent, "timestamp" | "attributes">;
export type SpanStart = SpanFields & Pick<TracerEvent, "name" | "parentIdentifier" | "spanKind">;
export type SpanEvent = SpanFields & Pick<TracerEvent, "identifier" | "name">;
export type SpanEnd = SpanFields & Pick<TracerEvent, "identifier">;

export interface Tracer extends Facet<TracerStartOptions> {
  /** Gives the new span's identifier, once every handler knows the span. */
  startSpan(span: SpanStart): Promise<string>;
  addEvent(event: SpanEvent): void;
  endSpan(span: SpanEnd): void;
}

export interface ObservabilityClient {
  readonly logger: Logger;
  readonly meter: Meter;
  readonly analytics: Analytics;
  readonly tracer: Tracer;
  /** Reaches the globals of every handler of every bound facet. */
  readonly globals: UpdateGlobals;
  bindLogger(logger: Logger): ObservabilityClient;
  bindMeter(meter: Meter): ObservabilityClient;
  bindAnalytics(analytics: Analytics): ObservabilityClient;
  bindTracer(tracer: Tracer): ObservabilityClient;
  start(): void;
  flush(): void;
  sendDiagnostics(): void;
}
