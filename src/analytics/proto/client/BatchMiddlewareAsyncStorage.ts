import { EventStorage } from "../../outbox/EventStorage";
import type { ProtoEnvelope } from "./types";

/** Where envelopes that are not sent yet outlive the app. */
export class BatchMiddlewareAsyncStorage extends EventStorage<ProtoEnvelope> {
  private static instance?: BatchMiddlewareAsyncStorage;

  constructor() {
    super("observability.proto-ts.events");
  }

  static Instance() {
    BatchMiddlewareAsyncStorage.instance ??= new BatchMiddlewareAsyncStorage();
    return BatchMiddlewareAsyncStorage.instance;
  }
}
