import { useComputed } from "@preact/signals-react";
import { useRoute } from "@react-navigation/native";
import { PageType } from "@/core/currentPage/pageType";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { useShoppingEvent } from "@/features/shopping-event/useShoppingEvent";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { useTheme } from "@/shared/components/theme/theme";
import { FeedDataReporter } from "./FeedDataReporter";
import { FeedWithShoppingEvent } from "./FeedWithShoppingEvent";
import { useShoppingEventColorUtils } from "./feedHeaders";

const FEED_ID = "deals";

/** The sale's own page: what is on sale, under the sale itself. */
export function ShoppingEventScreen() {
  const { eventSlug } = useRoute().params as { eventSlug: string };
  const { shoppingEvent } = useShoppingEvent();
  const feed = useFeedQuery({
    id: FEED_ID,
    args: JSON.stringify({ event: eventSlug }),
  });
  const { interactive, error, queryActions } = feed;
  const header = useComputed(() => feed.feed.value?.header);
  const { spinnerColor } = useShoppingEventColorUtils(header);
  const { colors } = useTheme();
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive,
    error,
    variant: `feed_kind=${FEED_ID}`,
  });

  return (
    <BaseLayout screenName={PageType.Others} performanceMeasurePropsSignal={measured}>
      <FeedDataReporter id={FEED_ID} loading={feed.loading} sections={feed.sections} />
      <FeedWithShoppingEvent
        {...feed}
        shoppingEvent={shoppingEvent?.handle === eventSlug ? shoppingEvent : undefined}
        pageType={PageType.Others}
        refreshing={feed.refetching}
        onRefresh={queryActions.refetch}
        onEndReached={queryActions.fetchMore}
        spinnerColor={spinnerColor && colors[spinnerColor]}
      />
    </BaseLayout>
  );
}
