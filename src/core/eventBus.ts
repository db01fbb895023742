import { useEffect } from "react";
import { bugsnag } from "./crash/bugsnag";
import type { EventId, EventPayloads } from "./eventBusEvents";
import { addDebuggingEvent, isEventLogRead } from "./eventLog";
import { withoutSecrets } from "./secrets";
import { useActions, useConst } from "./state/hooks";

type Observer<Id extends EventId> = (payload: EventPayloads[Id], eventId: Id) => void;

const observers = new Map<EventId, Set<Observer<never>>>();

/**
 * Tells every mounted consumer of the id, at once, that something happened. Nobody is owed an answer: an
 * observer that throws is reported and the others still hear.
 */
export function produceEventBusEvent<Id extends EventId>(
  eventId: Id,
  ...[payload]: undefined extends EventPayloads[Id] ? [EventPayloads[Id]?] : [EventPayloads[Id]]
) {
  if (isEventLogRead()) {
    addDebuggingEvent({
      type: "eventbus",
      title: eventId,
      event: withoutSecrets({ ...(payload as object) }),
    });
  }
  for (const observer of [...(observers.get(eventId) ?? [])]) {
    try {
      (observer as Observer<Id>)(payload as EventPayloads[Id], eventId);
    } catch (error) {
      bugsnag.error(error);
    }
  }
}

/** For code without a component. Gives back the function that ends the subscription. */
export function observeEventBus<Id extends EventId>(eventIds: readonly Id[], observer: Observer<Id>) {
  for (const id of eventIds) {
    const known = observers.get(id) ?? new Set();
    observers.set(id, known.add(observer as Observer<never>));
  }
  return () => {
    for (const id of eventIds) observers.get(id)?.delete(observer as Observer<never>);
  };
}

type Consumer<Id extends EventId> = { observer: Observer<Id> } & (
  | { eventId: Id; eventIds?: never }
  | { eventIds: readonly Id[]; eventId?: never }
);

/** Hears events while the component is mounted, always with the latest render's observer. */
export function useEventBusConsumer<Id extends EventId>({ eventId, eventIds, observer }: Consumer<Id>) {
  const { send } = useActions(() => ({ observer }));
  const ids = useConst(() => eventIds ?? [eventId]);
  useEffect(() => observeEventBus(ids, send.observer), [ids, send]);
}
