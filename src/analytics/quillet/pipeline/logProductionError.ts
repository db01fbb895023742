/*
 * Reports a failed event in up to three places, each with its own condition: the crash reporter
 * unless the cause is backpressure, the event log if there is a status, and the event bus if the
 * app is also not public facing.
 */
import { isPublicFacingApp } from "@/core/build";
import { bugsnag } from "@/core/crash/bugsnag";
import { produceEventBusEvent } from "@/core/eventBus";
import { addDebuggingEvent } from "@/core/eventLog";
import { redactPII } from "@/observability/redaction";
import type { ProduceOutcome, QuilletEvent } from "../client/types";

/** The collector has too much to do, which is no fault of the event. */
export const isBackpressure = (message: string) => message.includes("Backpressure applied");

/** Tells developers that the collector refused an event. */
export function logProductionError(event: QuilletEvent, { status, message: reason }: ProduceOutcome) {
  // An empty reason is replaced too: a 422 without a message gives "status: 422", and a missing
  // status gives "status: unknown".
  const message = reason || `status: ${status ?? "unknown"}`;
  if (!isBackpressure(message)) {
    const error = new Error(`Quillet error while producing event '${event.schemaId}': ${message}`);
    bugsnag.error(error, (report) => report.addMetadata("QuilletEvent", { ...redactPII({ ...event }) }));
  }
  if (status === undefined) return;
  addDebuggingEvent({
    title: `❌ Validation error\n${event.schemaId}`,
    event: { error: reason, statusCode: status },
    type: "quillet",
  });
  if (isPublicFacingApp()) return;
  produceEventBusEvent("global_error", {
    text: `Quillet produce error: ${status}\n${event.schemaId}`,
    details: message,
  });
}
