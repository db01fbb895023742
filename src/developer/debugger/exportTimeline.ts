import type { DebuggingEventType, LoggedDebuggingEvent } from "@/core/eventLog";
import { readableJson } from "./readableJson";

/** In the order in which the export counts them. */
const LABELS = ["apollo", "quillet", "eventbus", "resourceLink", "statsd", "protobuf", "logging"] as const;

type Payload = Record<string, unknown>;

/** A newer producer's type counts as a log. */
export const mapEventType = (type: string | undefined): DebuggingEventType =>
  LABELS.find((label) => label === type) ?? "logging";

/** The timeline as text for the clipboard, without the links in it, and how many of each type it holds. */
export function exportTimeline(events: readonly LoggedDebuggingEvent[]) {
  const exported = events
    .map((event) => ({ event, type: mapEventType(event.type) }))
    .filter(({ type }) => type !== "resourceLink");
  const types = LABELS.map((label) => ({
    label,
    count: exported.filter(({ type }) => type === label).length,
  })).filter(({ count }) => count > 0);

  return {
    text: readableJson(
      exported.map(({ event, type }) => ({
        title: event.title || "Unnamed Event",
        eventCreatedAt: event.eventCreatedAt,
        key: event.key,
        extras: event.extras,
        type,
        event: payloadOf(event, type),
      })),
    ),
    count: exported.length,
    types: types.map(({ label, count }) => `${label}: ${count}`).join(", "),
  };
}

function payloadOf(
  { title = "", event = {}, error }: LoggedDebuggingEvent,
  type: DebuggingEventType,
): Payload {
  switch (type) {
    case "apollo": {
      const { startTime, elapsed, operationType, requestId, traceId, response, query } = event;
      const request = { startTime, elapsed, operationType, requestId, traceId };
      return { ...request, response: textIn(response), query: textIn(query), error };
    }
    case "quillet":
      return { schema: title.split("/", 1)[0], ...event };
    case "statsd":
      return {
        name: title,
        value: event.value || 0,
        type: event.type || "gauge",
        tags: event.tags,
        attributes: parsed(event.attributes),
      };
    case "protobuf":
      return { eventType: title.replace("Protobuf: ", ""), ...event };
    case "logging":
      return { level: event.level || "info", message: title, ...event };
    default:
      return event;
  }
}

const textIn = (field: unknown) => (field as { value?: unknown } | undefined)?.value;

function parsed(attributes: unknown): unknown {
  if (typeof attributes !== "string") return attributes ?? {};
  try {
    return JSON.parse(attributes);
  } catch {
    // Better as it is than not at all.
    return attributes;
  }
}
