/*
 * Sends each log record where its level belongs, once the interceptors have had it: an error
 * becomes a crash report, a debug record is dropped, and the rest become breadcrumbs. The level is
 * read from the intercepted record, so an interceptor that turns ERROR into WARN also turns the
 * report into a breadcrumb.
 */
import { bugsnag, startCrashReporter } from "@/core/crash/bugsnag";
import { InterceptedHandler } from "../facets/InterceptedHandler";
import { FLAG_LEVEL_ERROR, FLAG_LEVEL_INFO, FLAG_LEVEL_WARN, FLAG_SOURCE_ALL } from "../logging/footprint";
import { createStringFromTags, ObservabilityError } from "../logging/text";
import type {
  EventSource,
  HandlerInterceptor,
  LogHandler,
  LogHandlerEvent,
  LogLevel,
  ObservabilityApplication,
} from "../types";
import { BugsnagUpdateGlobals } from "./BugsnagUpdateGlobals";
import { breadcrumbTypeOrUndefined } from "./breadcrumbType";
import { customizeReport, errorNotProvided } from "./report";

interface Options {
  application: ObservabilityApplication;
  interceptors?: HandlerInterceptor<LogHandlerEvent>[];
}

/** Reports errors to the crash-reporting service; notices and warnings go along as breadcrumbs. */
export class BugsnagLogHandler extends InterceptedHandler<LogHandlerEvent> implements LogHandler {
  readonly className = "BugsnagLogHandler";
  readonly footprint = FLAG_SOURCE_ALL | FLAG_LEVEL_INFO | FLAG_LEVEL_WARN | FLAG_LEVEL_ERROR;
  readonly globals = new BugsnagUpdateGlobals();

  constructor({ application, interceptors }: Options) {
    super(interceptors);
    startCrashReporter();
    // Fields are set as soon as `super` returns, so `globals` already exists here.
    this.globals.setBuildInfo(application);
  }

  handleEvent(event: LogHandlerEvent) {
    return this.intercept(event, (record) => {
      if (record.level === "ERROR") this.report(record);
      else if (record.level !== "DEBUG") this.leaveBreadcrumb(record);
    });
  }

  buildBreadcrumb(level: LogLevel, source: EventSource, tags: string[], metadata?: Record<string, unknown>) {
    // The metadata is spread first so that it cannot replace the record's own fields: with `{
    // level: "mine" }` an INFO record still shows "INFO".
    return { ...metadata, tag: createStringFromTags(tags), level, source };
  }

  clear() {}
  async flush() {}

  private leaveBreadcrumb({ level, source, tags, message, metadata, handlerMetadata }: LogHandlerEvent) {
    bugsnag.leaveBreadcrumb(
      message,
      this.buildBreadcrumb(level, source, tags, metadata),
      breadcrumbTypeOrUndefined(handlerMetadata?.breadcrumbType),
    );
  }

  private report({ tags, message, metadata, error }: LogHandlerEvent) {
    bugsnag.error(error ?? errorNotProvided(), (report) => {
      customizeReport({ report, tags, message, metadata, severity: "error" });
      // Gathers metadata from the error and its causes, in that order. Other kinds of error, and a
      // missing one, add nothing.
      const details = [error, ...(error?.causes ?? [])].flatMap((known) =>
        known instanceof ObservabilityError && known.metadata ? [known.metadata] : [],
      );
      if (details.length) report.addMetadata("Error", { details });
    });
  }
}
