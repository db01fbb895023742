import { NetworkStatus } from "@apollo/client";
import type { ReadonlySignal } from "@preact/signals-react";

/** Resolves once no request is under way. */
export const settled = (networkStatus: ReadonlySignal<NetworkStatus>) =>
  new Promise<void>((resolve) => {
    const stop = networkStatus.subscribe((status) => {
      if (status < NetworkStatus.ready) return;
      resolve();
      // Not yet known while the first value is told.
      queueMicrotask(() => stop());
    });
  });
