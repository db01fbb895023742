import { safeFireAndForget } from "@/core/crash/bugsnag";
import { InterceptedHandler } from "@/observability/facets/InterceptedHandler";
import { InMemoryUpdateGlobals } from "@/observability/globals";
import {
  type AnalyticsEvent,
  type AnalyticsHandler,
  type HandlerInterceptor,
  type ObservabilityApplication,
  ObservabilityEnvironment,
} from "@/observability/types";
import { BatchMiddleware, type BatchOptions } from "./client/BatchMiddleware";
import { BatchMiddlewareAsyncStorage } from "./client/BatchMiddlewareAsyncStorage";
import { RetryMiddleware, type RetryOptions } from "./client/RetryMiddleware";
import { type ProtoClientOptions, SimpleProtoClient } from "./client/SimpleProtoClient";
import type { Middleware } from "./client/types";
import { getSourceFromApplication } from "./envelope/contexts";
import { createEnvelope } from "./envelope/createEnvelope";
import type { ProtoEvent } from "./envelope/messages";
import { buildEventPayload } from "./qel/pipelineEvents";
import { QelClient } from "./qel/QelClient";

/** What the interceptors see of an event. */
export interface ProtoRecord extends Pick<AnalyticsEvent, "application" | "createdTimeMs" | "source"> {
  /** Its payload is the message to send. */
  event: Omit<AnalyticsEvent, "payload"> & { payload: ProtoEvent };
  envelope: ReturnType<typeof createEnvelope>;
}

interface Options extends Omit<ProtoClientOptions, "endpoint"> {
  environment: ObservabilityEnvironment;
  application: ObservabilityApplication;
  qel?: QelClient;
  interceptors?: HandlerInterceptor<ProtoRecord>[];
  batchOptions?: BatchOptions;
  retryOptions?: RetryOptions;
}

/** Sends analytics events to the event collector, each in an envelope that tells where it comes from. */
export class ProtoAnalyticHandler extends InterceptedHandler<ProtoRecord> implements AnalyticsHandler {
  readonly className = "ProtoAnalyticHandler";
  readonly globals = InMemoryUpdateGlobals.Instance;
  readonly application: ObservabilityApplication;
  readonly applicationSource: string;
  readonly protoClient: SimpleProtoClient;
  readonly qel: QelClient;

  constructor({ environment, application, qel, interceptors, ...options }: Options) {
    super(interceptors);
    const isDevelopment = environment === ObservabilityEnvironment.Development;
    this.application = application;
    this.applicationSource = getSourceFromApplication(application);
    this.protoClient = new SimpleProtoClient({
      endpoint: isDevelopment ? "development" : "production",
      producer: options.producer,
      httpOptions: options.httpOptions,
      logOptions: options.logOptions,
      middleware: createMiddlewares(options, isDevelopment),
    });
    this.qel =
      qel ??
      new QelClient({
        application: application.name,
        platform: application.os,
        applicationVersion: application.buildVersion,
      });
  }

  // Nothing is awaited before the envelope is made: it tells the screen on which the event was tracked.
  async handleEvent(event: AnalyticsEvent) {
    const { application, createdTimeMs, source } = event;
    const message = buildEventPayload(this.qel, event);
    const envelope = createEnvelope(
      this.application,
      this.applicationSource,
      this.globals.values,
      createdTimeMs,
      message,
    );
    await this.intercept(
      { application, createdTimeMs, source, event: { ...event, payload: message }, envelope },
      (record) => this.protoClient.produceEvent(record.envelope),
    );
  }

  async flush() {
    this.protoClient.flush();
  }
}

function createMiddlewares(
  {
    middleware = [],
    batchOptions = {},
    retryOptions = {},
    logOptions,
  }: Pick<Options, "middleware" | "batchOptions" | "retryOptions" | "logOptions">,
  isDevelopment: boolean,
): Middleware[] {
  const storage = BatchMiddlewareAsyncStorage.Instance();
  const logger = logOptions?.logger ?? (() => undefined);
  // Events of an earlier run may have been tried out only.
  if (isDevelopment) safeFireAndForget(() => storage.clear());

  const { maxQueueSize = Number.POSITIVE_INFINITY } = batchOptions;
  const { maxRetries = Number.POSITIVE_INFINITY } = retryOptions;
  return [
    ...middleware,
    ...(maxQueueSize > 1 ? [new BatchMiddleware({ ...batchOptions, storage, logger })] : []),
    ...(maxRetries > 0 ? [new RetryMiddleware({ ...retryOptions, logger })] : []),
  ];
}
