/*
 * Flattens events, application data and the globals into the records of text, numbers and truth
 * values that the bridge takes. The builders for metrics, spans and logs pick their own fixed
 * fields and spread the event's attributes after them, so an attribute of the same name wins. All
 * conversion ends in `convert`, which differs only in how a single value is turned.
 */
import { trimStacktrace } from "../logging/consoleLine";
import type {
  LogHandlerEvent,
  MeterEvent,
  ObservabilityApplication,
  TracerEvent,
  UpdateGlobalsValues,
} from "../types";
import type { AttributeValue, BridgeAttributes } from "./bridge";

type Fields = Record<string, unknown>;

/**
 * Null and undefined fields are left out before conversion, while 0, false and empty text stay.
 */
function convert(fields: Fields, convertValue: (value: unknown) => AttributeValue): BridgeAttributes {
  const present = Object.entries(fields).filter(([, value]) => value !== undefined && value !== null);
  return Object.fromEntries(present.map(([name, value]) => [name, convertValue(value)]));
}

/**
 * Objects and arrays become JSON, so tags `["a","b"]` arrive as one text and not as `a,b`.
 */
const toText = (value: unknown) => (typeof value === "object" ? JSON.stringify(value) : String(value));

/** Numbers and truth values stay what they are; anything else becomes text. */
export const convertToAttributes = (fields: Fields = {}) =>
  convert(fields, (value) =>
    typeof value === "number" || typeof value === "boolean" ? value : toText(value),
  );

/**
 * Numbers and truth values become text here too: `{ size: 3 }` gives `{ size: "3" }`.
 */
export const convertToStringAttributes = (fields: Fields = {}) => convert(fields, toText);

/**
 * These fields skip `convert` and go out just as the event holds them.
 */
const metricSource = ({ application, source }: MeterEvent) => ({
  os: application.os,
  os_version: application.osVersion,
  version: application.version,
  build_identifier: application.buildIdentifier,
  source,
});

export const buildOpenTelemetryMetricsAttributes = (event: MeterEvent): BridgeAttributes => ({
  ...metricSource(event),
  ...convertToAttributes(event.attributes),
});

export const buildOpenTelemetryMetricsStringAttributes = (event: MeterEvent): BridgeAttributes => ({
  ...metricSource(event),
  ...convertToStringAttributes(event.attributes),
});

export const buildOpenTelemetryTracerAttributes = (event: TracerEvent): BridgeAttributes => ({
  os: event.application.os,
  version: event.application.version,
  source: event.source,
  ...convertToAttributes(event.attributes),
});

type LogFields = Pick<LogHandlerEvent, "tags" | "error" | "source" | "application" | "metadata">;

export function buildOpenTelemetryLogAttributes({ tags, error, source, application, metadata }: LogFields) {
  // The stack is read even without an error, so `trimStacktrace` has to accept undefined. The
  // error fields are spread last and win over metadata of the same name.
  const errorStack = trimStacktrace(error?.stack);
  return {
    ...convertToAttributes({
      tags,
      source,
      version: application.version,
      os: application.os,
      appName: application.name,
    }),
    ...convertToAttributes(metadata),
    ...(error && { errorMessage: error.message }),
    ...(errorStack && { errorStack }),
  };
}

/**
 * Falsy values are dropped, so an id that isn't set leaves no attribute. With the suffix "id", `{
 * user: 42, account: undefined }` gives just `user_id: "42"`.
 */
const suffixed = (values: object, suffix: string) =>
  Object.entries(values)
    .filter(([, value]) => value)
    .map(([type, value]) => [`${type.toLowerCase()}_${suffix}`, String(value)]);

/** Who uses the app, on what, and where in it: the attributes of a span that ends. */
export function convertGlobalsToOpenTelemetryAttributes(
  application: ObservabilityApplication,
  { ids, currentScreen, screenDimensions, tokens }: UpdateGlobalsValues,
) {
  // Fields that are undefined here vanish in the conversion, which is why an empty manufacturer or
  // model is turned into undefined. Build number, width and height are made text first, or they
  // would stay numbers. A square screen counts as portrait.
  return convertToAttributes({
    build_version: application.version,
    build_number: String(application.buildNumber),
    build_type: application.buildType,
    build_identifier: application.buildIdentifier,
    device_locale: application.deviceLocale,
    device_manufacturer: application.deviceManufacturer || undefined,
    device_model: application.deviceModel || undefined,
    ...Object.fromEntries(suffixed(ids, "id")),
    ...(currentScreen && {
      screen_name: currentScreen.name,
      screen_token: currentScreen.token,
      screen_params: currentScreen.params,
    }),
    ...(screenDimensions && {
      screen_width: String(screenDimensions.width),
      screen_height: String(screenDimensions.height),
      screen_orientation: screenDimensions.width > screenDimensions.height ? "landscape" : "portrait",
    }),
    ...Object.fromEntries(suffixed(tokens, "token")),
  });
}
