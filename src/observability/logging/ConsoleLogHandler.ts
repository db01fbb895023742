import { InterceptedHandler } from "../facets/InterceptedHandler";
import { EmptyUpdateGlobals } from "../globals";
import {
  type HandlerInterceptor,
  type LogHandler,
  type LogHandlerEvent,
  ObservabilityEnvironment,
} from "../types";
import { createLogMessageFromEvent } from "./consoleLine";
import { FLAG_LEVEL_ALL, FLAG_SOURCE_ALL } from "./footprint";

interface Options {
  environment: ObservabilityEnvironment;
  interceptors?: HandlerInterceptor<LogHandlerEvent>[];
}

/** Shows errors in the developer console, in development only. */
export class ConsoleLogHandler extends InterceptedHandler<LogHandlerEvent> implements LogHandler {
  readonly className = "ConsoleLogHandler";
  readonly globals = EmptyUpdateGlobals.Instance;
  readonly footprint: number;

  constructor({ environment, interceptors }: Options) {
    super(interceptors);
    this.footprint =
      environment === ObservabilityEnvironment.Development ? FLAG_SOURCE_ALL | FLAG_LEVEL_ALL : 0;
  }

  handleEvent(event: LogHandlerEvent) {
    return this.intercept(event, (record) => {
      if (record.level === "ERROR") console.error(createLogMessageFromEvent(record));
    });
  }

  clear() {}
  async flush() {}
}
