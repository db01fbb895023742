import { useComputed } from "@preact/signals-react";
import type { ReactNode } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { Feed } from "@/features/feed/list/Feed";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { FeedHeader } from "@/features/feed/screens/FeedHeader";
import { useShoppingEventColorUtils } from "@/features/feed/screens/feedHeaders";
import { CATEGORY_FEED_ID, CATEGORY_FEED_PAGE_SIZE } from "@/features/home/data/prefetchFeeds";
import { SearchBarWithTypeahead } from "@/features/search/SearchBarWithTypeahead";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useDynamicBottomTabBar } from "@/navigation/tabs/switches";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { useTheme } from "@/shared/components/theme/theme";
import { CategoryScreenLoadingPlaceholder } from "./CategoryScreenLoadingPlaceholder";

/**
 * All categories, under the search. TODO(search): the results of a chosen category, and the input that lies over a
 * shopping event's banner.
 */
export function CategoryScreen() {
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  // The tab bar has the search input then.
  const Frame = hasDynamicTabBar ? PlainFrame : SearchBarWithTypeahead;
  return (
    <Frame>
      <CategoryFeed />
    </Frame>
  );
}

const PlainFrame = (props: { children?: ReactNode }) => <Box flex={1} backgroundColor="bg-fill" {...props} />;

function CategoryFeed() {
  const feed = useFeedQuery({
    id: CATEGORY_FEED_ID,
    initialPageSize: CATEGORY_FEED_PAGE_SIZE,
  });
  const { interactive, error, queryActions } = feed;
  const header = useComputed(() => feed.feed.value?.header);
  const { spinnerColor } = useShoppingEventColorUtils(header);
  const { colors } = useTheme();
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive,
    error,
    variant: `feed_kind=${CATEGORY_FEED_ID}`,
  });
  return (
    <BaseLayout screenName={PageType.Category} performanceMeasurePropsSignal={measured}>
      <Feed
        {...feed}
        pageType={PageType.Category}
        refreshing={feed.refetching}
        onRefresh={queryActions.refetch}
        onEndReached={queryActions.fetchMore}
        spinnerColor={spinnerColor && colors[spinnerColor]}
        headerComponent={<FeedHeader header={header} />}
        loadingComponent={<CategoryScreenLoadingPlaceholder />}
      />
    </BaseLayout>
  );
}
