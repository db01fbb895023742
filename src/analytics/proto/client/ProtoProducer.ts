import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { getClientMessageAsString } from "./envelopes";
import { HttpProducer } from "./HttpProducer";
import { LogProducer } from "./LogProducer";
import type { HttpOptions, LogOptions, Middleware, Next, Producer, ProtoEnvelope } from "./types";

export const ENDPOINTS = {
  production: `${NETWORK_CONSTANTS.EVENT_COLLECTORS.production}/produce`,
  development: `${NETWORK_CONSTANTS.EVENT_COLLECTORS.development}/produce`,
};
export type Endpoint = keyof typeof ENDPOINTS;

class ProducerMiddleware implements Middleware {
  constructor(private readonly producer: Producer) {}

  do(envelopes: ProtoEnvelope[]) {
    return this.producer.produce(envelopes);
  }

  flush() {
    this.producer.flush();
  }
}

/** Passes envelopes through its middlewares to the producer. */
export class ProtoProducer {
  static readonly TAG = "ProtoProducer";

  private readonly send: Next;
  private readonly flushAll: () => void;

  constructor(
    producer: Producer,
    middlewares: Middleware[],
    private readonly logOptions: LogOptions,
  ) {
    const chain = [...middlewares, new ProducerMiddleware(producer)];
    this.send = ProtoProducer.buildMiddlewareChain(chain);
    this.flushAll = ProtoProducer.buildMiddlewareFlushChainFn(chain);
  }

  static createLogProducer(middlewares: Middleware[] = [], logOptions: LogOptions) {
    return new ProtoProducer(new LogProducer(logOptions), middlewares, logOptions);
  }

  static createHttpProducer(
    endpoint: Endpoint,
    middlewares: Middleware[] = [],
    httpOptions: HttpOptions = {},
    logOptions: LogOptions,
  ) {
    const producer = new HttpProducer(ENDPOINTS[endpoint], logOptions, httpOptions);
    return new ProtoProducer(producer, middlewares, logOptions);
  }

  static buildMiddlewareChain(middlewares: Middleware[], index = 0): Next {
    const middleware = middlewares[index];
    if (!middleware) return async (envelopes) => envelopes;
    return (envelopes) =>
      middleware.do(envelopes, ProtoProducer.buildMiddlewareChain(middlewares, index + 1));
  }

  static buildMiddlewareFlushChainFn(middlewares: Middleware[], index = 0): () => void {
    return () => {
      for (const middleware of middlewares.slice(index)) middleware.flush();
    };
  }

  produce(envelopes: ProtoEnvelope[]) {
    this.log("Producing events", {
      eventCount: envelopes.length,
      messages: envelopes.map(getClientMessageAsString),
    });
    return this.send(envelopes);
  }

  flush() {
    this.log("Flushing producer");
    this.flushAll();
  }

  private log(message: string, metadata?: Record<string, unknown>) {
    this.logOptions.logger({ tags: [ProtoProducer.TAG], message, metadata });
  }
}
