import { useEventBusConsumer } from "@/core/eventBus";
import type { EventId } from "@/core/eventBusEvents";
import { post } from "@/platform/minisChannel";

/** Tells minis in runtimes of their own what happens in the app. The events stay the same. */
export const useTovoAppEventsThroughMinisPortal = (eventIds: readonly EventId[]) =>
  useEventBusConsumer({
    eventIds,
    observer: (payload, eventId) => post("@minis/tovo-event", { eventId, payload }),
  });
