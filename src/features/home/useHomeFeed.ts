import { useComputed, useSignalEffect } from "@preact/signals-react";
import { useRef } from "react";
import { whenIdle } from "@/core/lib/whenIdle";
import { HomeFeedDocument } from "@/features/feed/graphql/feeds.generated";
import {
  DEFAULT_FEED_KIND_VARIANT,
  HOME_FEED_QUERY_VARIABLES,
  homeFeedList,
  homeFeedPrefetchStatus,
  setHomeFeedLastFetched,
} from "@/features/feed/prefetch";
import { useFeedState } from "@/features/feed/query/useFeedState";
import { useOrderTrackingSection } from "@/features/orders/tracking-tab/useOrderTrackingSection";
import { usePrefetchOrders } from "@/features/orders/usePrefetchOrders";
import { useDynamicHeightsEnabled } from "@/navigation/tabs/switches";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { usePrefetchFeeds } from "./data/usePrefetchFeeds";
import { useRefetchFeedSections } from "./data/useRefetchFeedSections";
import { useScrollHandler } from "./data/useScrollHandler";

const PAGE_SIZE = 6;

/** The home feed with the user's deliveries above it. Its members keep their identity while the screen lives. */
export function useHomeFeed() {
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const { scrollOffset } = useScrollHandler();
  const { prefetchFeeds } = usePrefetchFeeds();
  const { prefetchOrders } = usePrefetchOrders();
  const { section: deliveries } = useOrderTrackingSection(DEFAULT_FEED_KIND_VARIANT);
  // The app's start has asked for the first page already.
  const query = useQuerySignal(HomeFeedDocument, {
    variables: HOME_FEED_QUERY_VARIABLES,
    fetchPolicy: "cache-first",
    useDefaultErrorHandling: false,
    context: { performance: { variant: DEFAULT_FEED_KIND_VARIANT } },
  });
  const feed = useFeedState(query, {
    pageSize: PAGE_SIZE,
    leadingSection: deliveries,
    onLoaded: setHomeFeedLastFetched,
    listRef: homeFeedList,
    dynamicHeightsEnabled,
  });
  useRefetchFeedSections(feed.sections);
  useSignalEffect(() => {
    if (homeFeedPrefetchStatus.value === "failed") void feed.queryActions.renew();
  });

  const hasPrefetched = useRef(false);
  useSignalEffect(() => {
    if (!feed.interactive.value || hasPrefetched.current) return;
    hasPrefetched.current = true;
    // The screen itself comes first.
    whenIdle(() => {
      prefetchFeeds();
      void prefetchOrders();
    });
  });

  const hasOrderTrackingSection = useComputed(
    () => !!deliveries.value && feed.sections.value[0]?.id === deliveries.value.id,
  );
  return { ...feed, scrollOffset, hasOrderTrackingSection };
}
