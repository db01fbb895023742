import type { ReadonlySignal } from "@preact/signals-react";

/** Resolves once the signal's value is one that `isReached` takes. */
export const until = <Value>(signal: ReadonlySignal<Value>, isReached: (value: Value) => boolean) =>
  new Promise<void>((resolve) => {
    const stop = signal.subscribe((value) => {
      if (!isReached(value)) return;
      resolve();
      // Not yet known while the first value is told.
      queueMicrotask(() => stop());
    });
  });
