/*
 * Passes a message on and, once the rest of the chain has succeeded, adds a single event to the
 * developer event log if that log is being read. Batches and failed events leave no entry, and the
 * chain's result goes back unchanged.
 */
import { addDebuggingEvent, isEventLogRead } from "@/core/eventLog";
import { withoutSecrets } from "@/core/secrets";
import { isCompositeQuilletEvent, type Middleware, type Next, type QuilletMessage } from "../client/types";

/** What every event carries, which the log shows apart from the event's own fields. */
const SHARED_FIELDS = [
  "deviceId",
  "deviceModel",
  "platform",
  "platformVersion",
  "locale",
  "experimentFlags",
  "appVersion",
  "appSessionId",
  "userId",
  "a11yInfo.textToSpeechEnabled",
  "a11yInfo.reduceMotionEnabled",
  "a11yInfo.reduceTransparencyEnabled",
  "a11yInfo.fontScale",
  "a11yInfo.invertColorsEnabled",
  "a11yInfo.boldTextEnabled",
  "a11yInfo.grayscaleEnabled",
];

/**
 * Joins nested names with dots, the form SHARED_FIELDS uses: { a11yInfo: { fontScale: 2 } }
 * becomes "a11yInfo.fontScale" with the value 2. Arrays are taken apart by index, and empty
 * objects disappear.
 */
function flatten(values: object, prefix = ""): Record<string, unknown> {
  const flat: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(values)) {
    // The first check keeps null, whose type is "object", out of the recursion, where
    // Object.entries would throw. Null is kept as a value, undefined is left out.
    if (value && typeof value === "object") Object.assign(flat, flatten(value, `${prefix}${name}.`));
    else if (value !== undefined) flat[prefix + name] = value;
  }
  return flat;
}

/** Shows every produced event in the developer event log. */
export class DebugMiddleware implements Middleware {
  async do(value: QuilletMessage, next: Next) {
    const result = await next(value);
    if (isEventLogRead() && isCompositeQuilletEvent(value)) {
      const { schemaId, payload } = value;
      addDebuggingEvent({
        title: schemaId,
        event: { schemaId, ...flatten(withoutSecrets(payload)) },
        extras: SHARED_FIELDS,
        type: "quillet",
      });
    }
    return result;
  }
}
