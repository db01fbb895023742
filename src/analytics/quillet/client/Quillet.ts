/*
 * Links middlewares into one chain that ends at a producer, and sends each event or batch through
 * it. The first middleware sees a value first and its result or error last. The static creators
 * differ in the producer at the end: one gives events back unsent, the others post them to a fixed
 * domain or a given endpoint.
 */
import { NETWORK_CONSTANTS } from "@/core/endpoints";
import { randomUUID } from "@/platform/random";
import { HttpProducer } from "./HttpProducer";
import { LogProducer } from "./LogProducer";
import {
  isCompositeQuilletEvent,
  type Middleware,
  type Next,
  type Producer,
  type QuilletBatch,
  type QuilletEvent,
  type QuilletMessage,
} from "./types";

export const PRODUCTION_DOMAIN = NETWORK_CONSTANTS.QUILLET_COLLECTOR;
export const DEVELOPMENT_DOMAIN = "http://localhost:8082";

class ProducerMiddleware implements Middleware {
  constructor(private readonly producer: Producer) {}

  do(value: QuilletMessage) {
    return isCompositeQuilletEvent(value) ? this.producer.produce(value) : this.producer.produceBatch(value);
  }
}

/** Stamps events and passes them through its middlewares to the producer. */
export class Quillet {
  private readonly chain: Next;

  constructor(producer: Producer, middlewares: Middleware[] = []) {
    this.chain = Quillet.buildMiddlewareChain([...middlewares, new ProducerMiddleware(producer)], 0);
  }

  produce(event: QuilletEvent) {
    // Stamped once, before the chain, so every retry carries the same message id and creation
    // time. Metadata that the event brings along wins over the stamps.
    const metadata = { eventCreatedAtMs: Date.now(), clientMessageId: randomUUID(), ...event.metadata };
    return this.chain({ ...event, metadata });
  }

  produceBatch(batch: QuilletBatch) {
    // A batch gets no stamps; its events keep the metadata they came with.
    return this.chain(batch);
  }

  static createLogProducer({ middleware }: { middleware?: Middleware[] }) {
    return new Quillet(new LogProducer(), middleware);
  }

  static createHttpProducer({
    production,
    options,
    middleware,
  }: {
    production: boolean;
    options?: RequestInit;
    middleware?: Middleware[];
  }) {
    const domain = production ? PRODUCTION_DOMAIN : DEVELOPMENT_DOMAIN;
    return new Quillet(new HttpProducer(domain, options), middleware);
  }

  static createHttpProducerWithEndpoint(endpoint: string, middleware?: Middleware[]) {
    return new Quillet(HttpProducer.withEndpoint(endpoint), middleware);
  }

  static buildMiddlewareChain(middlewares: Middleware[], start: number): Next {
    const middleware = middlewares[start];
    // The end of the chain gives the value back. ProducerMiddleware sits last and does not call
    // next, so chains made by the constructor stop before this.
    if (!middleware) return async (value) => value;
    // The rest is linked once, not for each event. For [A, B], A's next runs B, and B's next is
    // the function that returns its value.
    const next = Quillet.buildMiddlewareChain(middlewares, start + 1);
    return (value) => middleware.do(value, next);
  }
}
