/*
 * Turns batches of held metrics and logs into the request bodies of the OpenTelemetry JSON
 * protocol. Metrics are grouped twice, first by kind and name into one metric, then by attributes
 * into one data point, whereas each log keeps a record of its own. Both forms name the service as
 * resource and as scope.
 */
import type { Attributes, HeldLog, HeldMetric } from "./types";

// The OpenTelemetry protocol's JSON form.

const BUCKET_BOUNDS = [
  1, 5, 10, 25, 50, 75, 100, 250, 500, 750, 1000, 1500, 2500, 5000, 7500, 10_000, 30_000, 60_000,
];
/**
 * Each point covers its own batch and is no running total, so the collector has to add them up.
 */
const DELTA = 1;
const INFO = 9;

/**
 * The zeros are appended as text because nanoseconds since the epoch exceed what a number holds
 * exactly: 1000 becomes "1000000000".
 */
const nanos = (millis: number) => `${Math.round(millis)}000000`;

/**
 * Whole numbers travel as text, so 3 gives `{ intValue: "3" }` and 0.5 gives `{ doubleValue: 0.5
 * }`. NaN and the infinities, which JSON can't express as numbers, fall through to a text value.
 */
function otlpValue(value: unknown) {
  if (typeof value === "boolean") return { boolValue: value };
  if (typeof value === "number" && Number.isFinite(value)) {
    return Number.isSafeInteger(value) ? { intValue: String(value) } : { doubleValue: value };
  }
  return { stringValue: typeof value === "object" ? JSON.stringify(value) : String(value) };
}

const otlpAttributes = (attributes: Attributes) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([key, value]) => ({ key, value: otlpValue(value) }));

/** The points of one metric that have the same attributes become one. */
function otlpDataPoint(points: HeldMetric[]) {
  // `points` must not be empty, or the smallest and largest values would be infinite. `groupBy`
  // ensures this, as it creates a group along with its first item.
  const values = points.map(({ value }) => value);
  const times = points.map(({ time }) => time);
  const sum = values.reduce((total, value) => total + value, 0);
  const common = {
    attributes: otlpAttributes(points[0]?.attributes ?? {}),
    startTimeUnixNano: nanos(Math.min(...times)),
    timeUnixNano: nanos(Math.max(...times)),
  };
  // A counter needs just its sum; the rest is for histograms.
  if (points[0]?.kind === "counter") return { ...common, asDouble: sum };
  // One bucket more than there are bounds, for values above the last one.
  const buckets = new Array<number>(BUCKET_BOUNDS.length + 1).fill(0);
  for (const value of values) {
    // A bound belongs to its own bucket. A value of 20 falls under the bound 25, at index 3;
    // 70,000 exceeds every bound and goes into the last bucket, at index 18.
    const index = BUCKET_BOUNDS.findIndex((bound) => value <= bound);
    const bucket = index < 0 ? BUCKET_BOUNDS.length : index;
    buckets[bucket] = (buckets[bucket] ?? 0) + 1;
  }
  return {
    ...common,
    count: String(values.length),
    sum,
    min: Math.min(...values),
    max: Math.max(...values),
    bucketCounts: buckets.map(String),
    explicitBounds: BUCKET_BOUNDS,
  };
}

/**
 * Groups come out in the order in which their keys first appeared, and items keep their order
 * within a group.
 */
function groupBy<Item>(items: Item[], keyOf: (item: Item) => string) {
  const groups = new Map<string, Item[]>();
  for (const item of items) {
    const key = keyOf(item);
    const group = groups.get(key);
    if (group) group.push(item);
    else groups.set(key, [item]);
  }
  return [...groups.values()];
}

const resource = (serviceName: string) => ({ attributes: otlpAttributes({ "service.name": serviceName }) });

export function otlpMetrics(batch: HeldMetric[], serviceName: string) {
  const metrics = groupBy(batch, ({ kind, name }) => `${kind} ${name}`).map((points) => {
    // The JSON text is the key, so the same attributes in another order make a separate point.
    // Undefined attributes don't count, as JSON leaves them out.
    const dataPoints = groupBy(points, ({ attributes }) => JSON.stringify(attributes)).map(otlpDataPoint);
    const data = { aggregationTemporality: DELTA, dataPoints };
    return {
      name: points[0]?.name,
      ...(points[0]?.kind === "counter" ? { sum: { ...data, isMonotonic: true } } : { histogram: data }),
    };
  });
  return {
    resourceMetrics: [
      { resource: resource(serviceName), scopeMetrics: [{ scope: { name: serviceName }, metrics }] },
    ],
  };
}

export function otlpLogs(batch: HeldLog[], serviceName: string) {
  const logRecords = batch.map(({ body, attributes, time }) => ({
    timeUnixNano: nanos(time),
    severityNumber: INFO,
    body: otlpValue(body),
    attributes: otlpAttributes(attributes),
  }));
  return {
    resourceLogs: [
      { resource: resource(serviceName), scopeLogs: [{ scope: { name: serviceName }, logRecords }] },
    ],
  };
}
