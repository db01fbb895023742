import type { ApolloClient } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useCallback } from "react";
import type { Experiment } from "@/core/flags/ids";
import { sharedSlot } from "@/core/state/sharedState";
import { useAuthentication } from "@/network/session/authentication";
import { increment } from "@/observability/metrics";
import { AcceptedMetric } from "@/observability/metrics/acceptedMetrics";
import { ExperimentExposureEventFireDocument } from "./experimentExposure.generated";

type Exposures = Readonly<Record<string, { handle: string; userId: string | undefined }>>;

declare module "@/core/state/sharedState" {
  interface SharedSlots {
    syncedExperimentsExposures: Exposures;
  }
}

const reported = sharedSlot("syncedExperimentsExposures", {});

async function syncExposure(client: ApolloClient, userId: string | undefined, ids: readonly Experiment[]) {
  const fresh = ids.filter((id) => !(id in reported.value) || reported.value[id]?.userId !== userId);
  if (fresh.length === 0) return;
  const added = fresh.map((handle) => [handle, { handle, userId }]);
  reported.value = { ...reported.value, ...Object.fromEntries(added) };
  try {
    await client.mutate({
      mutation: ExperimentExposureEventFireDocument,
      variables: { experiments: fresh },
    });
  } catch {
    increment(AcceptedMetric.ExperimentExposureSyncFailure);
    // The next call reports them again.
    const kept = Object.entries(reported.value).filter(([id]) => !ids.includes(id as Experiment));
    reported.value = Object.fromEntries(kept);
  }
}

/** Tells the server that the user sees what an experiment changes: once for each user, experiment and run. */
export function useExperimentExposure() {
  const client = useApolloClient();
  const { userId } = useAuthentication();
  return useCallback(
    (experiments?: readonly Experiment[]) => {
      if (experiments) void syncExposure(client, userId.peek(), experiments);
    },
    [client, userId],
  );
}
