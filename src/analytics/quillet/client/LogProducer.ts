import type { Producer, QuilletBatch, QuilletEvent } from "./types";

/** Sends nothing: for builds whose events must not reach the collector. */
export class LogProducer implements Producer {
  async produce(event: QuilletEvent) {
    return event;
  }

  async produceBatch(batch: QuilletBatch) {
    return batch;
  }
}
