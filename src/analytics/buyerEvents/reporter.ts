import { effect } from "@preact/signals-react";
import { bugsnag } from "@/core/crash/bugsnag";
import type { PageType } from "@/core/currentPage/pageType";
import { Observability } from "@/observability/client";
import { consentDataReady } from "../consent";
import { analyticsSharedPayload } from "../payload/sharedPayload";
import type { BuyerEvent } from "./buyerEvent";

export interface PageContext {
  pageType: PageType;
  pageValue?: string | null;
  pageViewUuid: string;
}

interface Report {
  /** Runs when the event leaves: then it carries the consents that are known. */
  build: () => BuyerEvent;
  page: PageContext;
}

// While nobody can tell what the buyer consents to, the queue would grow for ever.
const MAX_QUEUED = 1000;

let queue: Report[] = [];

const isReady = () => consentDataReady.peek() && analyticsSharedPayload.isReady;

/** Sends the event, or keeps it with its page until the buyer's consent and ids are known. */
export function reportBuyerEvent(build: Report["build"], page: PageContext) {
  if (isReady()) track({ build, page });
  else if (queue.length < MAX_QUEUED) queue.push({ build, page });
}

function track({ build, page: { pageType, pageValue, pageViewUuid } }: Report) {
  try {
    // The envelope reads the current screen while `track` runs: nothing may be awaited between the two.
    Observability.globals.setCurrentScreen({
      name: pageType,
      token: pageViewUuid,
      params: pageValue ? { screenValue: pageValue } : undefined,
    });
    Observability.analytics.track(build());
  } catch (error) {
    bugsnag.warn(error);
  }
}

function sendQueue() {
  if (!isReady()) return;
  const reports = queue;
  queue = [];
  reports.forEach(track);
}

effect(() => {
  if (consentDataReady.value) sendQueue();
});
analyticsSharedPayload.prepare.catch(bugsnag.warn).finally(sendQueue);
