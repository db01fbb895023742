import { useComputed } from "@preact/signals-react";
import { PageType } from "@/core/currentPage/pageType";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { useShoppingEventColorUtils } from "@/features/feed/screens/feedHeaders";
import { CATEGORY_FEED_ID, CATEGORY_FEED_PAGE_SIZE } from "@/features/home/data/prefetchFeeds";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { useTheme } from "@/shared/components/theme/theme";

/** The feed of all categories, for the list `Feed`. */
export function useCategoryFeed() {
  const feed = useFeedQuery({ id: CATEGORY_FEED_ID, initialPageSize: CATEGORY_FEED_PAGE_SIZE });
  const { interactive, error, queryActions } = feed;
  const header = useComputed(() => feed.feed.value?.header);
  const { spinnerColor } = useShoppingEventColorUtils(header);
  const { colors } = useTheme();
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive,
    error,
    variant: `feed_kind=${CATEGORY_FEED_ID}`,
  });
  return {
    header,
    measured,
    feedProps: {
      ...feed,
      pageType: PageType.Category,
      refreshing: feed.refetching,
      onRefresh: queryActions.refetch,
      onEndReached: queryActions.fetchMore,
      spinnerColor: spinnerColor && colors[spinnerColor],
    },
  };
}
