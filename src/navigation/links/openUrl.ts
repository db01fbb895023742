import { addDebuggingEvent, isEventLogRead } from "@/core/eventLog";
import { redactSecrets } from "@/core/secrets";
import { sharedSlot } from "@/core/state/sharedState";
import { randomUUID } from "@/platform/random";

export interface OpenRequest {
  url: string;
  /** It came from outside the app. */
  fromDeeplink?: boolean;
}

/** A request that waits for the router and for the end of the app's start. */
interface QueuedUrl {
  url: string;
  id: string;
  /** Tells the opener, once. */
  callback: (result?: unknown, error?: unknown) => void;
}

declare module "@/core/state/sharedState" {
  interface SharedSlots {
    urlNavigation: QueuedUrl | undefined;
  }
}

/** Holds the router as soon as there is one. */
export const urlNavigationFunction: { navigate?: (request: OpenRequest) => Promise<unknown> } = {};

const queued = sharedSlot("urlNavigation", undefined);

/** Opens an address inside the app. Settles once routing has begun. */
export function openUrl({ url, fromDeeplink }: OpenRequest): Promise<unknown> {
  if (isEventLogRead()) {
    const link = redactSecrets(url);
    addDebuggingEvent({ type: "resourceLink", title: link, event: { url: link } });
  }
  if (urlNavigationFunction.navigate) return urlNavigationFunction.navigate({ url, fromDeeplink });
  dropQueuedUrl();
  return new Promise((resolve, reject) => {
    const callback = (result?: unknown, error?: unknown) => {
      if (error) reject(error instanceof Error ? error : new Error(String(error)));
      else resolve(result);
    };
    queued.value = { url, id: randomUUID(), callback };
  });
}

/** Empties the queue. The opener has nothing more to wait for. */
export function dropQueuedUrl() {
  queued.peek()?.callback();
  queued.value = undefined;
}

export const useUrlNavigationHandler = () => openUrl;
