import { bugsnag } from "@/core/crash/bugsnag";
import type { AppEvent } from "../../events";
import { analyticsSharedPayload } from "../../payload/sharedPayload";
import { quilletProducer } from "./producer";
import { type PageStamp, transformEvent } from "./transformEvent";

// Only a start-up that failed lets the queue grow; nothing would empty it then.
const MAX_QUEUED = 1000;

let initQueue: { event: AppEvent; payloads: { page: PageStamp } }[] = [];

export const analyticsReporter = {
  /** Sends the event, or keeps it with its page until the shared payload is ready. */
  reportEvent(event: AppEvent, payloads: { page: PageStamp }) {
    if (!analyticsSharedPayload.isReady) {
      if (initQueue.length < MAX_QUEUED) initQueue.push({ event, payloads });
      return;
    }
    const made = transformEvent(event, analyticsSharedPayload.payload, payloads.page);
    if (made) void quilletProducer.produce(made);
  },

  getDeviceId: () => analyticsSharedPayload.deviceId,

  processInitQueue() {
    const queued = initQueue;
    initQueue = [];
    for (const { event, payloads } of queued) analyticsReporter.reportEvent(event, payloads);
  },
};

analyticsSharedPayload.prepare
  .catch((error) => bugsnag.warn(error))
  .finally(() => analyticsReporter.processInitQueue());
