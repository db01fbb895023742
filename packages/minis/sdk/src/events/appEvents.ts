import { observeEventBus } from "@/core/eventBus";
import type { EventPayloads } from "@/core/eventBusEvents";

/** All that minis hear of the app's events. */
const HEARD_BY_MINIS = [
  "checkout_successful",
  "order_confirmed",
  "selected_variant_change",
  "mini_app_closed",
  "mini_app_focused",
  "mini_app_blurred",
] as const satisfies readonly (keyof EventPayloads)[];

export type AppEvent = (typeof HEARD_BY_MINIS)[number];

export type AddEventListener = <Event extends AppEvent>(
  event: Event,
  callback: (payload: EventPayloads[Event]) => void,
) => () => void;

/** Minis can name any event, but hear only theirs. */
export const addEventListener: AddEventListener = (event, callback) =>
  observeEventBus(HEARD_BY_MINIS.includes(event) ? [event] : [], (payload) => callback(payload));
