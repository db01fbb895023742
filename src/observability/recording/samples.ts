import { FLAG_LEVEL_ALL, FLAG_SOURCE_ALL } from "../logging/footprint";
import {
  type AnalyticsEvent,
  type FacetStartOptions,
  type LoggerEvent,
  type LoggerStartOptions,
  type LogHandlerEvent,
  type MeterEvent,
  type ObservabilityApplication,
  ObservabilityEnvironment,
  type ObservabilityFlag,
  type TracerEvent,
  type UpdateGlobalsValues,
} from "../types";

// Sample records. Each takes fields to replace; nothing is merged deeper.

export const sampleApplication = (
  overrides?: Partial<ObservabilityApplication>,
): ObservabilityApplication => ({
  name: "Sample app",
  version: "1.0.0",
  useragent: "Sample app/1.0.0",
  os: "ios",
  osVersion: "18.0",
  buildType: "development",
  buildVersion: "1.0.0",
  buildNumber: 1,
  buildIdentifier: "1.0.0-1",
  bundleIdentifier: "com.example.sample",
  deviceManufacturer: "Sample maker",
  deviceModel: "Sample phone",
  deviceLocale: "en-US",
  nativeCommitHash: "native",
  jsCommitHash: "js",
  extras: {},
  ...overrides,
});

const stamp = () => ({
  createdTimeMs: Date.UTC(2025, 0, 1),
  application: sampleApplication(),
  source: "RN" as const,
});

const sampleLogEvent = (overrides?: Partial<LoggerEvent>): LoggerEvent => ({
  level: "DEBUG",
  tags: ["Sample"],
  message: "A sample message",
  metadata: undefined,
  ...stamp(),
  ...overrides,
});
export const sampleLogHandlerEvent = (overrides?: Partial<LogHandlerEvent>): LogHandlerEvent => ({
  ...sampleLogEvent(),
  handlerMetadata: undefined,
  error: undefined,
  ...overrides,
});

export const sampleMeterEvent = (overrides?: Partial<MeterEvent>): MeterEvent => ({
  name: "sample_metric",
  value: 1,
  type: "counter",
  ...stamp(),
  ...overrides,
});

export const sampleAnalyticsEvent = (overrides?: Partial<AnalyticsEvent>): AnalyticsEvent => ({
  payload: {},
  ...stamp(),
  ...overrides,
});

export const sampleTracerEvent = (overrides?: Partial<TracerEvent>): TracerEvent => ({
  operation: "START_SPAN",
  spanKind: "INTERNAL",
  name: "sample_span",
  identifier: "sample-span",
  parentIdentifier: "sample-parent-span",
  attributes: {},
  ...stamp(),
  ...overrides,
});

/** For the meter, the analytics client and the tracer. */
export const sampleStartOptions = <AnyHandler = never>(
  overrides?: Partial<FacetStartOptions<AnyHandler>>,
): FacetStartOptions<AnyHandler> => ({
  environment: ObservabilityEnvironment.Development,
  application: sampleApplication(),
  devOptions: { handlersDisabled: false },
  handlers: [],
  ...overrides,
});
export const sampleLoggerStartOptions = (overrides?: Partial<LoggerStartOptions>): LoggerStartOptions => ({
  ...sampleStartOptions(),
  devOptions: { handlersDisabled: false, tags: [] },
  rnHandlersFootprint: FLAG_SOURCE_ALL | FLAG_LEVEL_ALL,
  ...overrides,
});

const sampleFlag = (overrides?: Partial<ObservabilityFlag>): ObservabilityFlag => ({
  type: "Feature",
  key: "sample_feature",
  variant: true,
  ...overrides,
});

export const sampleGlobalsValues = (overrides?: Partial<UpdateGlobalsValues>): UpdateGlobalsValues => ({
  flags: {
    sample_feature: sampleFlag(),
    sample_beta: sampleFlag({ type: "Beta", key: "sample_beta" }),
    sample_experiment: sampleFlag({ type: "Experiment", key: "sample_experiment" }),
    sample_other: sampleFlag({ type: "Other", key: "sample_other" }),
  },
  ids: { organization: 1, account: "sample-account", reze: 2, user: 3, device_install: "sample-device" },
  currentScreen: { name: "SampleScreen", token: "sample-screen" },
  screenDimensions: { width: 375, height: 812 },
  tokens: { foreground: "sample-foreground", session: "sample-session" },
  other: {},
  ...overrides,
});
