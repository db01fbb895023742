/*
 * Runs before a log handler and puts the chosen breadcrumb type into a copy of the record, under
 * `handlerMetadata`.
 */
import type { HandlerInterceptor, LogHandlerEvent } from "../types";
import { breadcrumbTypeOrUndefined } from "./breadcrumbType";

/** Chooses the type under which a record's breadcrumb is shown. */
export class BreadcrumbLogHandlerInterceptor implements HandlerInterceptor<LogHandlerEvent> {
  readonly className = "BreadcrumbLogHandlerInterceptor";

  constructor(private readonly choose: (record: LogHandlerEvent) => unknown = () => undefined) {}

  preProcess(record: LogHandlerEvent): LogHandlerEvent {
    // An unknown choice becomes undefined, which also replaces a type set by an earlier
    // interceptor.
    const breadcrumbType = breadcrumbTypeOrUndefined(this.choose(record));
    return { ...record, handlerMetadata: { ...record.handlerMetadata, breadcrumbType } };
  }

  postProcess() {}
}
