// biome-ignore lint/suspicious/noExplicitAny: a recording stands for any operation.
export type AnyOperation = (...given: any[]) => any;

/** How calls are recorded is the host's business: a test runner's functions and spies, for one. */
export interface RecordingFacility<Recording extends AnyOperation> {
  /** A function that does nothing but keep its calls. */
  record(): Recording;
  /** Keeps the calls of a method that goes on working. */
  wrap(target: object, method: string): Recording;
  clear(recording: Recording): void;
}

export const GLOBALS_OPERATIONS = [
  "setFlag",
  "clearFlag",
  "addFlags",
  "clearFlags",
  "setCurrentScreen",
  "setId",
  "setScreenDimensions",
  "setOther",
  "setToken",
] as const;
