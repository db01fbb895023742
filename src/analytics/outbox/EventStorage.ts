import { inTurn } from "@/core/lib/inTurn";
import { keyValueStore } from "@/platform/keyValueStore";

/** Where events that are not sent yet outlive the app. */
export class EventStorage<Event> {
  private readonly inTurn = inTurn();

  constructor(private readonly key: string) {}

  get(): Promise<Event[]> {
    return this.inTurn(async () => JSON.parse((await keyValueStore.getItem(this.key)) || "[]"));
  }

  set(events: Event[]) {
    return this.inTurn(async () => keyValueStore.setItem(this.key, JSON.stringify(events)));
  }

  clear() {
    return this.inTurn(() => keyValueStore.removeItem(this.key));
  }
}
