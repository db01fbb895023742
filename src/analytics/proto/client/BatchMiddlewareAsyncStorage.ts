import { inTurn } from "@/core/lib/inTurn";
import { keyValueStore } from "@/platform/keyValueStore";
import type { ProtoEnvelope } from "./types";

const STORE_KEY = "observability.proto-ts.events";

/** Where envelopes that are not sent yet outlive the app. */
export class BatchMiddlewareAsyncStorage {
  private static instance?: BatchMiddlewareAsyncStorage;
  private readonly inTurn = inTurn();

  static Instance() {
    BatchMiddlewareAsyncStorage.instance ??= new BatchMiddlewareAsyncStorage();
    return BatchMiddlewareAsyncStorage.instance;
  }

  get(): Promise<ProtoEnvelope[]> {
    return this.inTurn(async () => JSON.parse((await keyValueStore.getItem(STORE_KEY)) || "[]"));
  }

  set(envelopes: ProtoEnvelope[]) {
    return this.inTurn(async () => keyValueStore.setItem(STORE_KEY, JSON.stringify(envelopes)));
  }

  clear() {
    return this.inTurn(() => keyValueStore.removeItem(STORE_KEY));
  }
}
