import { useSignalEffect } from "@preact/signals-react";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { Feed } from "@/features/feed/list/Feed";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { Text } from "@/shared/components/text/Text";
import { FollowingEmptyView } from "./FollowingEmptyView";
import { useFeedScreen } from "./useFeedScreen";

/**
 * News from the stores that the user follows. TODO(store): the compact empty view above what is recommended
 * to those who follow none.
 */
export function FollowingFeedScreen() {
  const { feedProps, measured } = useFeedScreen({ id: "following", pageType: PageType.FollowingFeed });
  const { isFresh, error } = feedProps;
  // Home marks what is new from these stores, until it has been seen here.
  useSignalEffect(() => {
    if (isFresh.value) produceEventBusEvent("following_feed_viewed");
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
        {...feedProps}
        errorComponent={error.value ? undefined : <FollowingEmptyView compact={false} />}
      />
    </BaseLayout>
  );
}
