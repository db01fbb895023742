import { useSignalEffect } from "@preact/signals-react";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { PageType } from "@/core/currentPage/pageType";
import { produceEventBusEvent, useEventBusConsumer } from "@/core/eventBus";
import { t } from "@/core/i18n/translator";
import { Feed } from "@/features/feed/list/Feed";
import { useFeedScreen } from "@/features/feed/screens/useFeedScreen";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { IconButton } from "@/shared/components/buttons/IconButton";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { Text } from "@/shared/components/text/Text";
import { INITIAL_FOLLOWED_QUERY_VARS } from "@/shop/store/follow/followedShopsQuery";
import { FollowingEmptyView } from "./FollowingEmptyView";
import { useShopsFollowed } from "./useShopsFollowed";

/** News from the stores that the user follows, or what is recommended to those who follow none. */
export function FollowingFeedScreen() {
  const { feedProps, measured } = useFeedScreen({ id: "following", pageType: PageType.FollowingFeed });
  const { isFresh, error, sections, onRefresh } = feedProps;
  const { query, shops, refetch } = useShopsFollowed(INITIAL_FOLLOWED_QUERY_VARS);
  const navigation = useTovoNavigation();
  const followsNone = !!query.data.value && shops.length === 0;
  const isOutdated = useRef(false);
  useEventBusConsumer({
    eventId: "reze_follow_was_changed",
    observer() {
      // Not from under a user who follows a store right here.
      if (navigation.isFocused()) refetch();
      else isOutdated.current = true;
    },
  });
  useFocusEffect(
    useCallback(() => {
      if (!isOutdated.current) return;
      isOutdated.current = false;
      refetch();
      onRefresh();
    }, [refetch, onRefresh]),
  );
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
        rightElements={
          shops.length > 0 && (
            <IconButton
              name="reze"
              variant="text"
              color="text"
              accessibilityLabel={t("Discovery.ShopsYouFollow.Open")}
              onPress={() => navigation.navigate("Store.Followed")}
            />
          )
        }
      />
      <Feed
        {...feedProps}
        headerComponent={
          followsNone && sections.value.length > 0 ? <FollowingEmptyView compact /> : undefined
        }
        errorComponent={error.value ? undefined : <FollowingEmptyView compact={false} />}
      />
    </BaseLayout>
  );
}
