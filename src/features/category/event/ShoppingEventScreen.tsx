import { useRoute } from "@react-navigation/native";
import { PageType } from "@/core/currentPage/pageType";
import { DEALS_FEED } from "@/features/category/feeds";
import { useFeedScreen } from "@/features/feed/screens/useFeedScreen";
import { useShoppingEvent } from "@/features/shopping-event/useShoppingEvent";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { FeedDataReporter } from "./FeedDataReporter";
import { FeedWithShoppingEvent } from "./FeedWithShoppingEvent";

/** The sale's own page: what is on sale, under the sale itself. */
export function ShoppingEventScreen() {
  const { eventSlug } = useRoute().params as { eventSlug: string };
  const { shoppingEvent } = useShoppingEvent();
  const { feedProps, measured } = useFeedScreen({
    id: DEALS_FEED.id,
    args: DEALS_FEED.args,
    initialPageSize: DEALS_FEED.first,
    pageType: PageType.Others,
  });

  return (
    <BaseLayout screenName={PageType.Others} performanceMeasurePropsSignal={measured}>
      <FeedDataReporter id={DEALS_FEED.id} loading={feedProps.loading} sections={feedProps.sections} />
      <FeedWithShoppingEvent
        {...feedProps}
        shoppingEvent={shoppingEvent?.handle === eventSlug ? shoppingEvent : undefined}
      />
    </BaseLayout>
  );
}
