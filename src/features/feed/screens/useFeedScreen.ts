import { useComputed } from "@preact/signals-react";
import type { PageType } from "@/core/currentPage/pageType";
import { type FeedQueryOptions, useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { useTheme } from "@/shared/components/theme/theme";
import { useShoppingEventColorUtils } from "./feedHeaders";

interface Options extends FeedQueryOptions {
  pageType: PageType;
}

/** For a screen that shows one feed of the server: its list's props, its header, and what the screen reports. */
export function useFeedScreen({ pageType, ...options }: Options) {
  const feed = useFeedQuery(options);
  const { interactive, error, queryActions } = feed;
  const header = useComputed(() => feed.feed.value?.header);
  const { spinnerColor } = useShoppingEventColorUtils(header);
  const { colors } = useTheme();
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive,
    error,
    variant: `feed_kind=${options.id}`,
  });
  return {
    header,
    measured,
    feedProps: {
      ...feed,
      pageType,
      refreshing: feed.refetching,
      onRefresh: queryActions.refetch,
      onEndReached: queryActions.fetchMore,
      spinnerColor: spinnerColor && colors[spinnerColor],
    },
  };
}
