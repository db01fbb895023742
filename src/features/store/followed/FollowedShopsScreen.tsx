import { NetworkStatus } from "@apollo/client";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { PagedListScreen } from "@/navigation/chrome/PagedListScreen";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { QueryErrorView } from "@/shared/components/error-views/QueryErrorView";
import { VStack } from "@/shared/components/layout/Stack";
import { FullScreenPlaceholder } from "@/shared/components/placeholder/FullScreenPlaceholder";
import { INITIAL_FOLLOWED_QUERY_VARS } from "@/shop/store/follow/followedShopsQuery";
import { useNavigateToStore } from "@/shop/store/useNavigateToStore";
import { FollowedReze } from "./FollowedReze";
import { FollowedRezePlaceholder } from "./FollowedRezePlaceholder";
import { FollowingEmptyView } from "./FollowingEmptyView";
import { useRezeEventHandler } from "./useRezeEventHandler";
import { useShopsFollowed } from "./useShopsFollowed";

/** All stores that the user follows. */
export function FollowedShopsScreen() {
  const followed = useShopsFollowed(INITIAL_FOLLOWED_QUERY_VARS);
  const { query, shops, loading, error, networkStatus } = followed;
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive: query.interactive,
    error: query.error,
    variant: "followed_shops",
  });
  const { navigateToStore } = useNavigateToStore({ fallback: "webview" });
  const { reportRezeImpression, reportRezeClicked, reportRezeFollowEvent } = useRezeEventHandler();
  const openStore = (rezeId: string, yPos: number) => {
    reportRezeClicked({ id: rezeId, yPos });
    navigateToStore({ source: PageType.FollowingFeed, params: { rezeId } });
  };
  return (
    <PagedListScreen
      useGutters
      screenName={PageType.FollowingFeed}
      performanceMeasurePropsSignal={measured}
      headerOptions={{ title: t("Discovery.ShopsYouFollow.Title") }}
      data={shops}
      keyExtractor={({ id }) => id}
      estimatedItemSize={60}
      renderItem={({ item, index }) => (
        <TrackingPixel id={item.id} onImpression={() => reportRezeImpression({ ...item, yPos: index })}>
          <FollowedReze
            reze={item}
            yPosition={index}
            onRezePress={openStore}
            reportFollowEvent={reportRezeFollowEvent}
          />
        </TrackingPixel>
      )}
      loading={loading && !query.data.value}
      LoadingComponent={FollowedShopsPlaceholder}
      ListEmptyComponent={
        error ? <QueryErrorView refetch={followed.refetch} /> : <FollowingEmptyView compact={false} />
      }
      hasNextPage={followed.hasMoreShops}
      onEndReached={followed.handleEndReached}
      onRefresh={followed.refetch}
      refreshing={networkStatus === NetworkStatus.refetch}
    />
  );
}

const ROWS = [...Array(12).keys()];

const FollowedShopsPlaceholder = () => (
  <FullScreenPlaceholder>
    <VStack gap="space-16" paddingVertical="space-8">
      {ROWS.map((row) => (
        <FollowedRezePlaceholder key={row} />
      ))}
    </VStack>
  </FullScreenPlaceholder>
);
