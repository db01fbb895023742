import type { AddEventListener } from "@app/minis-sdk";
import { listen } from "@/platform/minisChannel";

/** For a mini in a runtime of its own: hand it to a `TovoAppEventsProvider`. */
export const addRemoteEventListener: AddEventListener = (event, callback) =>
  listen("@minis/tovo-event", ({ eventId, payload }) => {
    if (eventId === event) callback(payload as never);
  });
