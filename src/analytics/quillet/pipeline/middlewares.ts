import { bugsnag } from "@/core/crash/bugsnag";
import { isCompositeQuilletEvent, type Middleware } from "../client/types";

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

/** A batch has no metadata of its own, so each event in it names the sender. */
export const userAgentMiddleware = (userAgent: string): Middleware => ({
  do(value, next) {
    for (const event of isCompositeQuilletEvent(value) ? [value] : value.events) {
      if (event.metadata) event.metadata.userAgent = userAgent;
    }
    return next(value);
  },
});
