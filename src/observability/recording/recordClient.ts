import type { ObservabilityClient } from "../types";
import { type AnyOperation, GLOBALS_OPERATIONS, type RecordingFacility } from "./facility";

type Parts = Pick<ObservabilityClient, "globals" | "logger" | "meter" | "analytics">;

/** Records the calls that reach a live client, which goes on performing them. */
export function recordClient<Recording extends AnyOperation>(
  { wrap, clear }: Pick<RecordingFacility<Recording>, "wrap" | "clear">,
  { globals, logger, meter, analytics }: Parts,
) {
  const wrapAll = <Target extends object, Operation extends keyof Target & string>(
    target: Target,
    ...operations: readonly Operation[]
  ) =>
    Object.fromEntries(operations.map((name) => [name, wrap(target, name)])) as Record<Operation, Recording>;

  const ofLogger = wrapAll(logger, "info", "error", "warn", "debug", "clear", "flush");
  const ofMeter = wrapAll(meter, "increment", "add", "recordHistogram", "recordGauge", "flush");
  const ofAnalytics = wrapAll(analytics, "track", "trackScreenView", "trackUserInteraction", "flush");

  const { clear: clearLogger, flush: flushLogger, ...logging } = ofLogger;
  const { flush: flushMeter, ...metering } = ofMeter;
  const { flush: flushAnalytics, ...tracking } = ofAnalytics;
  const recordings = {
    ...wrapAll(globals, ...GLOBALS_OPERATIONS),
    ...{ ...logging, clearLogger, flushLogger },
    ...{ ...metering, flushMeter },
    ...{ ...tracking, flushAnalytics },
  };
  const clearRecordings = () => Object.values(recordings).forEach(clear);
  return { ...recordings, clearRecordings };
}
