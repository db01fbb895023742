import { EventStorage } from "../../outbox/EventStorage";
import { Outbox } from "../../outbox/Outbox";
import { isRefusal } from "../client/errors";
import {
  isCompositeQuilletEvent,
  type Middleware,
  type Next,
  type QuilletEvent,
  type QuilletMessage,
} from "../client/types";

/** What opens an account or reaches a device does not lie on the phone in the clear. */
const SECRET_FIELDS = ["deviceAttestationToken", "pushToken", "sessionToken"];

/** Sends events together. One counts as produced once it is held. */
export class BatchEventMiddleware implements Middleware {
  private readonly outbox = new Outbox<QuilletEvent>({
    storage: new EventStorage("quillet.events"),
    isPassing: (error) => !isRefusal(error),
    isStorable: ({ payload }) => !SECRET_FIELDS.some((name) => payload[name]),
  });

  async do(value: QuilletMessage, next: Next) {
    if (!isCompositeQuilletEvent(value)) return next(value);
    this.outbox.add([value], (events) => next({ events }));
  }

  flush() {
    this.outbox.flush();
  }
}
