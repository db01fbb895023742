import { useApolloClient } from "@apollo/client/react";
import { useActions } from "@/core/state/hooks";
import { FeedQueryDocument } from "@/features/feed/graphql/feeds.generated";
import { prefetch } from "@/network/hooks/prefetch";
import { TRACKING_FEED_ID, TRACKING_FEED_PAGE_SIZE } from "./tracking-tab/trackingFeed";
import { useTrackingTabEnabled } from "./tracking-tab/useTrackingTabEnabled";

/** Loads the orders tab's feed ahead, for those whose tab is a feed. */
export function usePrefetchTrackingTabFeed() {
  const client = useApolloClient();
  const { enabled } = useTrackingTabEnabled(false);
  return useActions(() => ({
    prefetchTrackingTabFeed: async (force = false) => {
      if (!enabled) return;
      const variables = { id: TRACKING_FEED_ID, first: TRACKING_FEED_PAGE_SIZE };
      await prefetch(client, FeedQueryDocument, variables, { label: "TrackingTabFeed", force });
    },
  })).send;
}
