import { useApolloClient } from "@apollo/client/react";
import { Experiment, Variant } from "@/core/flags/ids";
import { useExperimentAssignment } from "@/core/flags/useExperimentAssignment";
import { useActions } from "@/core/state/hooks";
import { usePrefetchTrackingTabFeed } from "@/features/orders/usePrefetchTrackingTabFeed";
import { prefetchCategoryFeed, prefetchDealsFeed, prefetchOffersFeed } from "./prefetchFeeds";

/** Loads the feeds that people open from home, so that these open at once. */
export function usePrefetchFeeds() {
  const client = useApolloClient();
  const { prefetchTrackingTabFeed } = usePrefetchTrackingTabFeed();
  const variant = useExperimentAssignment(Experiment.DealsFeedPrefetch);
  const includesDeals = variant === Variant.DealsPrefetchA || variant === Variant.DealsPrefetchB;

  return useActions(() => ({
    prefetchFeeds() {
      void prefetchCategoryFeed(client);
      void prefetchTrackingTabFeed();
      void prefetchOffersFeed(client);
      if (includesDeals) void prefetchDealsFeed(client);
    },
  })).send;
}
