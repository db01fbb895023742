/*
 * Copies buyer events into the developer event log once they have been processed. Records pass
 * through unchanged; dropped events, and those without a textual event type, are not shown.
 */
import { addDebuggingEvent, isEventLogRead } from "@/core/eventLog";
import type { HandlerInterceptor } from "@/observability/types";
import type { ProtoRecord } from "../proto/ProtoAnalyticHandler";

/** Shows buyer events in the developer event log. */
export class DebugProtoInterceptor implements HandlerInterceptor<ProtoRecord> {
  readonly className = "DebugProtoInterceptor";
  readonly eventType = "envelope";

  preProcess(record: ProtoRecord) {
    return record;
  }

  postProcess({ event, envelope }: ProtoRecord, isDropped: boolean) {
    const { eventType } = event.payload as { eventType?: unknown };
    // The entry below serialises the whole message, work that is spared while nobody reads the
    // log.
    if (isDropped || !isEventLogRead() || typeof eventType !== "string") return;
    const sent = { ...envelope, payload: event.payload };
    // "BUYER_EVENT_TYPE_PAGE_VIEWED" is titled "page_viewed".
    addDebuggingEvent({
      title: eventType.replace("BUYER_EVENT_TYPE_", "").toLowerCase(),
      event: {
        ...payloadAfterRemovingNulls(sent),
        rawPayload: {
          type: "object",
          displayValue: "Copy raw data",
          value: sent,
          copyValue: JSON.stringify(sent, null, 2),
        },
      },
      type: "protobuf",
    });
  }
}

/**
 * Removes nulls at the top level only: those inside the payload stay, as do zero, false and
 * undefined.
 */
const payloadAfterRemovingNulls = (record: object) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value !== null));
