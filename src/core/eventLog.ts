/** Who writes an entry of the developer event log. */
export const DebuggingEventType = {
  apollo: "apollo",
  quillet: "quillet",
  eventbus: "eventbus",
  resourceLink: "resourceLink",
  statsd: "statsd",
  protobuf: "protobuf",
  logging: "logging",
} as const;
export type DebuggingEventType = keyof typeof DebuggingEventType;

interface DebuggingEvent {
  title?: string;
  type?: DebuggingEventType;
  event: Record<string, unknown>;
  /** Fields of the event that the log shows apart from the others. */
  extras?: readonly string[];
  error?: unknown;
}

export interface LoggedDebuggingEvent extends DebuggingEvent {
  key: string;
  eventCreatedAt: string;
}

let reader: ((entry: LoggedDebuggingEvent) => void) | undefined;
let count = 0;

/** Shows an entry in the developer event log. Nothing is kept while nobody looks at it. */
export function addDebuggingEvent(entry: DebuggingEvent) {
  if (!reader) return;
  count += 1;
  reader({ ...entry, key: String(count), eventCreatedAt: new Date().toISOString() });
}

/** Ask before making an entry that is costly to build. */
export const isEventLogRead = () => reader !== undefined;

/** The log has one reader; the latest takes the place of the one before. Gives back the function that ends it. */
export function readEventLog(callback: (entry: LoggedDebuggingEvent) => void) {
  reader = callback;
  return () => {
    if (reader === callback) reader = undefined;
  };
}
