import { untracked, useComputed, useSignal, useSignalEffect } from "@preact/signals-react";
import { useRef } from "react";
import { useEventBusConsumer } from "@/core/eventBus";
import { whenIdle } from "@/core/lib/whenIdle";
import { useOnValueChange } from "@/core/state/hooks";
import { useReadyWithin } from "@/core/state/useReadyWithin";
import { HomeFeedDocument } from "@/features/feed/graphql/feeds.generated";
import {
  DEFAULT_FEED_KIND_VARIANT,
  dropHomeFeedPrefetch,
  HOME_FEED_QUERY_VARIABLES,
  homeFeedList,
  homeFeedPrefetchStatus,
  setHomeFeedLastFetched,
} from "@/features/feed/prefetch";
import { useFeedState } from "@/features/feed/query/useFeedState";
import {
  ORDER_TRACKING_EVENT_IDS,
  useOrderTrackingSection,
} from "@/features/orders/tracking-tab/useOrderTrackingSection";
import { usePrefetchOrders } from "@/features/orders/usePrefetchOrders";
import { useRoomAbove } from "@/navigation/chrome/useRoomAbove";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useAuthentication } from "@/network/session/authentication";
import { usePrefetchFeeds } from "./data/usePrefetchFeeds";
import { useRefetchFeedSections } from "./data/useRefetchFeedSections";
import { useScrollHandler } from "./data/useScrollHandler";
import { useHomeBanner } from "./header/useHomeBanner";
import { useHomePromotion } from "./header/useHomePromotion";
import { useHomeLayout } from "./useHomeLayout";

const PAGE_SIZE = 6;
/** Milliseconds that the feed waits for the answers that stand above it, and for the banner to be laid out. */
const PATIENCE = 1000;
const PATIENCE_WITH_LAYOUT = 5000;

/** The home feed with the user's deliveries above it. Its members keep their identity while the screen lives. */
export function useHomeFeed() {
  const { isSticky } = useHomeLayout();
  const { scrollOffset } = useScrollHandler();
  const { prefetchFeeds } = usePrefetchFeeds();
  const { prefetchOrders } = usePrefetchOrders();
  const { section, isKnown: areDeliveriesKnown } = useOrderTrackingSection(DEFAULT_FEED_KIND_VARIANT);
  const isShown = useSignal(false);
  const room = useRoomAbove({ isThere: useComputed(() => !!section.value), isPageShown: isShown });
  // A package that somebody takes out of the archive comes back at once.
  useEventBusConsumer({ eventIds: ORDER_TRACKING_EVENT_IDS, observer: room.letIn });
  // So do those of a guest who signs in here: the whole page becomes theirs.
  useOnValueChange(useAuthentication().isVerifiedUser.value, (isVerified) => isVerified && room.letIn());
  const deliveries = useComputed(() => (room.hasRoom.value ? section.value : undefined));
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
    dynamicHeightsEnabled: isSticky,
  });
  useRefetchFeedSections(feed.sections);
  // Staff have another feed from now on.
  useEventBusConsumer({
    eventId: "feed_dev_server_action",
    observer: () => {
      dropHomeFeedPrefetch();
      feed.listRef.current?.scrollToTop();
      void feed.queryActions.replace();
    },
  });
  useSignalEffect(() => {
    if (homeFeedPrefetchStatus.value === "failed") untracked(() => void feed.queryActions.renew());
  });

  const banner = useHomeBanner(isShown);
  const promotion = useHomePromotion({ isPlaceTaken: banner.isWanted, isFeedShown: isShown });
  const areNoticesKnown = useSignal(false);
  const isBannerMeasured = useReadyWithin(PATIENCE_WITH_LAYOUT, banner.isMeasured);
  // The header floats above the feed and needn't wait for the rest.
  const isHeaderPlaced = useReadyWithin(PATIENCE, promotion.isKnown);
  const areAnswersKnown = useReadyWithin(
    PATIENCE,
    useComputed(() => areDeliveriesKnown.value && areNoticesKnown.value && promotion.isKnown.value),
  );
  const isAboveKnown = useComputed(() => areAnswersKnown.value && isBannerMeasured.value);
  const loading = useComputed(() => feed.loading.value || !isAboveKnown.value);
  useSignalEffect(() => {
    isShown.value = !loading.value;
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
  return {
    ...feed,
    loading,
    interactive: useComputed(() => feed.interactive.value && isAboveKnown.value),
    scrollOffset,
    hasOrderTrackingSection,
    isShown,
    areNoticesKnown,
    isBannerEnabled: banner.isEnabled,
    isHeaderPlaced,
    promotion,
  };
}
