import type { VideoAction } from "@/analytics/buyerEvents/actions";

/** What was reported of a video, as staff can look it up. */
export interface VideoEvent {
  id: string;
  action: VideoAction;
  /** As ISO 8601 text. */
  timestamp: string;
  videoId: string;
  videoUrl?: string;
  rezeName?: string;
  rezeId?: string;
  previousVideoId?: string;
  discoveryMethod?: string;
  videoSource?: string;
  videoQuality?: string;
  videoDurationMs?: number;
  playbackPositionMs?: number;
  segmentStartPositionMs: number;
  segmentEndPositionMs: number;
  watchDurationMs: number;
  products: readonly unknown[];
  pageNumber: number;
  pagePosition: number;
  pageSize: number;
}

type Listener = (events: readonly VideoEvent[]) => void;

const MAX_EVENTS = 100;

let events: readonly VideoEvent[] = [];
const listeners = new Set<Listener>();

function change(changed: readonly VideoEvent[]) {
  events = changed;
  for (const listener of listeners) listener(events);
}

/** The newest video events since the app's start, newest first, for the developer tools. */
export const videoEventStore = {
  addEvent: (event: Omit<VideoEvent, "id">) =>
    change([{ ...event, id: `${Date.now()}-${Math.random()}` }, ...events].slice(0, MAX_EVENTS)),
  getEvents: () => events,
  clearEvents: () => change([]),
  /** Gives back the function that ends the subscription. */
  subscribe(listener: Listener) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
