import { logTheLogger } from "../crash/logTheLogger";
import { classNames } from "../facets/Facet";
import {
  type FailureLogRecord,
  type Logger,
  type LoggerEvent,
  type LoggerStartOptions,
  type LogHandler,
  type LogLevel,
  type LogRecord,
  ObservabilityEnvironment,
} from "../types";
import { getFootprint } from "./footprint";
import { coerceThrowableToError, getObservabilityError } from "./text";

/** Hands each record to the handlers whose footprint covers it. */
export class InternalLogger implements Logger {
  readonly className = "InternalLogger";

  constructor(readonly startOptions: LoggerStartOptions) {}

  start() {
    const { handlers, ...options } = this.startOptions;
    this.info({
      tags: [this.className],
      message: "🚀 InternalLogger started",
      metadata: { startOptions: { ...options, handlers: classNames(handlers) } },
    });
  }

  debug(record: LogRecord) {
    this.log("DEBUG", record);
  }

  info(record: LogRecord) {
    this.log("INFO", record);
  }

  warn({ error, ...record }: FailureLogRecord) {
    this.log("WARN", record, coerceThrowableToError(error));
  }

  error({ error, ...record }: FailureLogRecord) {
    this.log("ERROR", record, coerceThrowableToError(error));
  }

  clear() {
    for (const handler of this.startOptions.handlers) handler.clear();
  }

  flush() {
    for (const handler of this.startOptions.handlers) void flushHandler(handler);
  }

  private log(level: LogLevel, { tags, message, metadata }: LogRecord, error?: Error) {
    if (!this.isKept(level, tags)) return;
    const { application, handlers } = this.startOptions;
    const event: LoggerEvent = {
      level,
      source: "RN",
      tags,
      message,
      metadata,
      error,
      createdTimeMs: Date.now(),
      application,
    };
    const footprint = getFootprint(event);
    for (const handler of handlers) {
      if ((handler.footprint & footprint) === footprint) void hand(event, handler);
    }
  }

  private isKept(level: LogLevel, tags: string[]) {
    const { environment, devOptions } = this.startOptions;
    if (environment !== ObservabilityEnvironment.Development) return level !== "DEBUG";
    if (devOptions.handlersDisabled) return false;
    const wanted = devOptions.tags;
    return level !== "DEBUG" || !wanted.length || tags.some((tag) => wanted.includes(tag));
  }
}

async function hand(event: LoggerEvent, handler: LogHandler) {
  try {
    await handler.handleEvent({ ...event, handlerMetadata: {}, error: getObservabilityError(event.error) });
  } catch (error) {
    logTheLogger.log({
      message: `[${handler.className}] Failed to handle log event`,
      logEvent: event,
      error: getObservabilityError(error),
    });
  }
}

async function flushHandler(handler: LogHandler) {
  try {
    await handler.flush();
  } catch (error) {
    logTheLogger.logError({ message: `[${handler.className}] Failed to flush`, error });
  }
}
