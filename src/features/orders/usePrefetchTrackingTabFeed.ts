import { useApolloClient } from "@apollo/client/react";
import { Experiment, Variant } from "@/core/flags/ids";
import { useExperimentAssignment } from "@/core/flags/useExperimentAssignment";
import { useActions } from "@/core/state/hooks";
import { FeedQueryDocument } from "@/features/feed/graphql/feeds.generated";
import { prefetch } from "@/network/hooks/prefetch";

/** Loads the orders tab's feed ahead, for those whose tab is a feed. */
export function usePrefetchTrackingTabFeed() {
  const client = useApolloClient();
  const isEnabled = useExperimentAssignment(Experiment.TrackingTab) === Variant.TreatmentA;
  return useActions(() => ({
    prefetchTrackingTabFeed: async (force = false) => {
      if (!isEnabled) return;
      const variables = { id: "tracking_tab", first: 10 };
      await prefetch(client, FeedQueryDocument, variables, { label: "TrackingTabFeed", force });
    },
  })).send;
}
