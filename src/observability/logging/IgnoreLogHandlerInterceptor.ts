import { type HandlerInterceptor, type LogHandlerEvent, ObservabilityEnvironment } from "../types";

/** Keeps records from a log handler: those that the condition names and, in development, the chatter. */
export class IgnoreLogHandlerInterceptor implements HandlerInterceptor<LogHandlerEvent> {
  readonly className = "IgnoreLogHandlerInterceptor";

  constructor(
    private readonly environment: ObservabilityEnvironment,
    private readonly isIgnored: (record: LogHandlerEvent) => boolean = () => false,
  ) {}

  preProcess(record: LogHandlerEvent) {
    const isChatter = record.level === "DEBUG" || record.level === "INFO";
    if (this.environment === ObservabilityEnvironment.Development && isChatter) return undefined;
    return this.isIgnored(record) ? undefined : record;
  }

  postProcess() {}
}
