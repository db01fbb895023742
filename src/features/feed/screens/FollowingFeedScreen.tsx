import { useSignalEffect } from "@preact/signals-react";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { Feed } from "@/features/feed/list/Feed";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { Text } from "@/shared/components/text/Text";
import { FollowingEmptyView } from "./FollowingEmptyView";

const FEED_ID = "following";

/**
 * News from the stores that the user follows. TODO(followed stores): the compact empty view above what is recommended
 * to those who follow none.
 */
export function FollowingFeedScreen() {
  const feed = useFeedQuery({ id: FEED_ID });
  const { interactive, error, queryActions } = feed;
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive,
    error,
    variant: `feed_kind=${FEED_ID}`,
  });
  // Home marks what is new from these stores, until it has been seen here.
  useSignalEffect(() => {
    if (interactive.value) produceEventBusEvent("following_feed_viewed");
  });
  return (
    <BaseLayout screenName={PageType.FollowingFeed} performanceMeasurePropsSignal={measured}>
      <NavigationHeader
        titleComponent={
          <Text variant="navigationTitle" accessibilityRole="header">
            {t("Feed.FollowingFeedScreen.Title")}
          </Text>
        }
      />
      <Feed
        {...feed}
        pageType={PageType.FollowingFeed}
        refreshing={feed.refetching}
        onRefresh={queryActions.refetch}
        onEndReached={queryActions.fetchMore}
        errorComponent={error.value ? undefined : <FollowingEmptyView compact={false} />}
      />
    </BaseLayout>
  );
}
