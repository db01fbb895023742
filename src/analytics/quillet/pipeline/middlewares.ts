import { bugsnag } from "@/core/crash/bugsnag";
import { isCompositeQuilletEvent, type Middleware, type QuilletMessage } from "../client/types";

// A middleware in front of the batch calls `next` before it awaits anything: the flush that follows a report
// at once must find the event there.

/** Reporting never fails for its callers. */
export const errorSuppressingMiddleware: Middleware = {
  async do(value, next) {
    try {
      return await next(value);
    } catch {
      return { status: -1, message: "" };
    }
  },
};

/** Tells of faults in the pipeline itself, which nobody else would see. */
export const bugsnagMiddleware: Middleware = {
  async do(value, next) {
    try {
      return await next(value);
    } catch (error) {
      bugsnag.warn(error);
      throw error;
    }
  },
};

const withUserAgent = <Message extends QuilletMessage>(value: Message, userAgent: string): Message =>
  "metadata" in value ? { ...value, metadata: { ...value.metadata, userAgent } } : value;

/** A batch has no metadata of its own, so each event in it names the sender. */
export const userAgentMiddleware = (userAgent: string): Middleware => ({
  do: (value, next) =>
    next(
      isCompositeQuilletEvent(value)
        ? withUserAgent(value, userAgent)
        : { ...value, events: value.events.map((event) => withUserAgent(event, userAgent)) },
    ),
});
