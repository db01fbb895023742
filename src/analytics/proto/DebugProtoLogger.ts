import { addDebuggingEvent } from "@/core/eventLog";
import type { ProtoLogger } from "./client/types";

/** Shows in the developer event log what becomes of the envelopes on their way to the collector. */
export const DebugProtoLogger: ProtoLogger = ({ tags, message, metadata, error }) =>
  addDebuggingEvent({
    title: `${tags.join(" ")}: ${message}`,
    event: { ...metadata },
    error,
    type: "logging",
  });
