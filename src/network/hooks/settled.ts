import { NetworkStatus } from "@apollo/client";
import type { ReadonlySignal } from "@preact/signals-react";
import { until } from "@/core/state/until";

/** Resolves once no request is under way. */
export const settled = (networkStatus: ReadonlySignal<NetworkStatus>) =>
  until(networkStatus, (status) => status >= NetworkStatus.ready);
