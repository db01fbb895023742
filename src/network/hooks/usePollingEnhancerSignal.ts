import { NetworkStatus, type OperationVariables } from "@apollo/client";
import { signal } from "@preact/signals-react";
import { useEffect, useMemo } from "react";
import { useConst } from "@/core/state/hooks";
import type { QuerySignals } from "./QuerySignals";

interface Polling {
  /** Milliseconds. */
  pollInterval: number;
  /** Ends after so many answers; failures don't count. */
  pollCount: number;
  /** Doubles the interval after each answer. */
  exponential: boolean;
}

/** Lets a query poll for a short while after something that will change its answer soon. */
export function usePollingEnhancerSignal<Data, Variables extends OperationVariables>(
  query: QuerySignals<Data, Variables>,
) {
  const isPolling = useConst(() => signal(false));
  const controls = useMemo(() => {
    let polling: Polling | undefined;
    let answers = 0;
    const stopPolling = () => {
      polling = undefined;
      isPolling.value = false;
      query.stopPolling();
    };
    return {
      stopPolling,
      startPolling(next: Polling) {
        polling = next;
        answers = 0;
        isPolling.value = true;
        query.startPolling(next.pollInterval);
      },
      answered() {
        answers += 1;
        if (!polling || answers >= polling.pollCount) stopPolling();
        else if (polling.exponential) query.startPolling(polling.pollInterval * 2 ** answers);
      },
    };
  }, [query, isPolling]);

  useEffect(() => {
    let last = query.networkStatus.peek();
    return query.networkStatus.subscribe((status) => {
      if (last === NetworkStatus.poll && status === NetworkStatus.ready) controls.answered();
      last = status;
    });
  }, [query, controls]);
  return { isPolling, startPolling: controls.startPolling, stopPolling: controls.stopPolling };
}
