import { getClientMessageAsString } from "./envelopes";
import type { LogOptions, Producer, ProtoEnvelope } from "./types";

/** Sends nothing: shows in the log what would go out. */
export class LogProducer implements Producer {
  static readonly TAG = "LogProducer";

  constructor(private readonly logOptions: LogOptions) {}

  async produce(envelopes: ProtoEnvelope[]) {
    this.logOptions.logger({
      tags: [LogProducer.TAG],
      message: `Producing ${envelopes.length} envelope(s)`,
      metadata: this.logOptions.verbose
        ? { envelopes }
        : { messages: envelopes.map(getClientMessageAsString) },
    });
    return { status: 200, statusText: "", requestId: "" };
  }

  flush() {}
}
