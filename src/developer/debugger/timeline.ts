import { type ReadonlySignal, signal } from "@preact/signals-react";
import type { LoggedDebuggingEvent } from "@/core/eventLog";

/** Each can hold a whole answer of the server. */
const MAX_EVENTS = 500;
/** Milliseconds between two drawings. */
const PACE = 200;

interface TimelineState {
  /** The newest first. */
  events: readonly LoggedDebuggingEvent[];
  unreadEventsCount: number;
  /** By the events' keys. */
  unreadEventsMap: ReadonlySet<string>;
}

export interface Timeline {
  state: ReadonlySignal<TimelineState>;
  add: (event: LoggedDebuggingEvent) => void;
  onMarkAsSeen: (key: string) => void;
  onClearUnreadEvents: () => void;
  onClear: () => void;
}

/** Collects events, and shows a burst of them as one change. */
export function createTimeline(): Timeline {
  let events: LoggedDebuggingEvent[] = [];
  const unread = new Set<string>();
  const state = signal<TimelineState>({ events, unreadEventsCount: 0, unreadEventsMap: unread });
  let isWaiting = false;
  let shownAt = Number.NEGATIVE_INFINITY;

  function show() {
    isWaiting = false;
    shownAt = Date.now();
    state.value = {
      events: [...events],
      unreadEventsCount: unread.size,
      unreadEventsMap: new Set(unread),
    };
  }

  // Never at once: events also come while components render.
  const changed = () => {
    if (isWaiting) return;
    isWaiting = true;
    setTimeout(show, Math.max(0, shownAt + PACE - Date.now()));
  };

  return {
    state,
    add(event) {
      events.unshift(event);
      unread.add(event.key);
      if (events.length > MAX_EVENTS) unread.delete(events.pop()?.key ?? "");
      changed();
    },
    onMarkAsSeen(key) {
      if (unread.delete(key)) changed();
    },
    onClearUnreadEvents() {
      unread.clear();
      changed();
    },
    onClear() {
      events = [];
      unread.clear();
      changed();
    },
  };
}
