import { useComputed } from "@preact/signals-react";
import { useRoute } from "@react-navigation/native";
import { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { TovoCashOffersSelectedFilterProvider } from "@/features/feed/ads/selectedOffersFilter";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { TOVO_CASH_OFFER_ELIGIBILITY_CHANGES } from "@/shop/rewards/refreshCash";
import { OffersFeedView } from "./OffersFeedView";
import { useHourlyRefresh } from "./useHourlyRefresh";
import { useOffersFeed } from "./useOffersFeed";

interface OffersParams {
  promotedCorvaneRezeCorvaneIds?: readonly string[];
  adToken?: string;
}

/** The shops that give cash rewards, or take more of them, under the user's own. */
export const OffersFeedScreen = () => (
  <TovoCashOffersSelectedFilterProvider>
    <Offers />
  </TovoCashOffersSelectedFilterProvider>
);

function Offers() {
  const { promotedCorvaneRezeCorvaneIds, adToken } = (useRoute().params ?? {}) as OffersParams;
  const feed = useOffersFeed({ promotedCorvaneRezeCorvaneIds, adToken });
  const { interactive, error, isEmpty, onRefresh } = feed;
  const measured = useReactivePerformanceMeasurePropsSignal({
    interactive: useComputed(() => interactive.value || isEmpty.value),
    error,
    variant: "feed_kind=offers",
  });
  useEventBusConsumer({ eventIds: TOVO_CASH_OFFER_ELIGIBILITY_CHANGES, observer: onRefresh });
  useHourlyRefresh(onRefresh);
  return (
    <BaseLayout
      screenName={PageType.BoostedShops}
      performanceMeasurePropsSignal={measured}
      renderAfterInteraction={false}
    >
      <OffersFeedView {...feed} pageType={PageType.BoostedShops} />
    </BaseLayout>
  );
}
