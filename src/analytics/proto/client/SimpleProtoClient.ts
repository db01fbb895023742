import { type Endpoint, ProtoProducer } from "./ProtoProducer";
import type { HttpOptions, LogOptions, Middleware, ProtoEnvelope } from "./types";

type ProducerKind = "http" | "log";

export interface ProtoClientOptions {
  endpoint?: Endpoint;
  producer?: ProducerKind;
  logOptions?: Partial<LogOptions>;
  middleware?: Middleware[];
  httpOptions?: HttpOptions;
}

/** The road of envelopes to the event collector. */
export class SimpleProtoClient {
  readonly producer: ProtoProducer;

  constructor({
    endpoint = "development",
    producer = "http",
    logOptions: { verbose = false, logger = () => undefined } = {},
    middleware = [],
    httpOptions = {},
  }: ProtoClientOptions = {}) {
    const logOptions: LogOptions = {
      verbose,
      logger: (record) => logger({ ...record, tags: ["proto-ts", ...record.tags] }),
    };
    if (producer === "http") {
      this.producer = ProtoProducer.createHttpProducer(endpoint, middleware, httpOptions, logOptions);
    } else if (producer === "log") {
      this.producer = ProtoProducer.createLogProducer(middleware, logOptions);
    } else {
      throw new Error(`Invalid producer: ${producer}`);
    }
  }

  produceEvents(envelopes: ProtoEnvelope[]) {
    return this.producer.produce(envelopes);
  }

  produceEvent(envelope: ProtoEnvelope) {
    return this.produceEvents([envelope]);
  }

  flush() {
    this.producer.flush();
  }
}
