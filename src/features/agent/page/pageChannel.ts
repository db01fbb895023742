import type { AppMessage } from "./messages";

/** Holds back what the app tells the page until that can hear it. */
export function createPageChannel(post: (message: AppMessage) => void) {
  let isReady = false;
  let queue: AppMessage[] = [];
  return {
    send(message: AppMessage) {
      if (isReady) post(message);
      else queue.push(message);
    },
    /** A page that loads anew hears nothing, and knows nothing of before. */
    loadStarted() {
      isReady = false;
    },
    /** `first` comes before all that has waited. */
    ready(first?: AppMessage) {
      if (isReady) return;
      isReady = true;
      const waiting = queue;
      queue = [];
      for (const message of first ? [first, ...waiting] : waiting) post(message);
    },
    isReady: () => isReady,
  };
}
