import { useComputed, useSignal } from "@preact/signals-react";
import { useContext, useLayoutEffect } from "react";
import { useActions } from "@/core/state/hooks";
import { TovoCashOffersSelectedFilterContext } from "@/features/feed/ads/selectedOffersFilter";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { useGuestOffers } from "@/features/store/page/useGuestOffers";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useAuthentication } from "@/network/session/authentication";
import { TovoAdsFiltersDocument } from "./offerFilters.generated";
import { isOffersEmpty, mainQuery } from "./offersFeed";

interface Options {
  promotedCorvaneRezeCorvaneIds?: readonly string[];
  /** Of the advertisement that led here. */
  adToken?: string;
}

export type OffersFeed = ReturnType<typeof useOffersFeed>;

/** The shops with offers under the filter that the page around it has chosen, and all its filters. */
export function useOffersFeed({ promotedCorvaneRezeCorvaneIds, adToken }: Options = {}) {
  const { isVerifiedOnboardedUser, isGuestUser } = useAuthentication();
  const showsGuestOffers = useGuestOffers();
  const isAllowed = isVerifiedOnboardedUser.value || showsGuestOffers;
  // Until the user is known there is nothing to say.
  const isOnlyGuest = !isAllowed && isGuestUser.value;
  const isRefused = useSignal(isOnlyGuest);
  useLayoutEffect(() => {
    isRefused.value = isOnlyGuest;
  });

  const selected = useContext(TovoCashOffersSelectedFilterContext);
  const filtersQuery = useQuerySignal(TovoAdsFiltersDocument, {
    variables: {},
    fetchPolicy: "cache-first",
    skip: !isAllowed,
    // Without them the page has all offers, and says itself when those fail too.
    useDefaultErrorHandling: false,
  });
  const filters = useComputed(() => filtersQuery.data.value?.tovoCashOfferFilters ?? []);
  const filterId = useComputed(() => (selected.value ?? filters.value[0])?.filterId);

  // Offers without a filter would be gone again as soon as the filters are known.
  const areFiltersSettled = !!filtersQuery.data.value || !!filtersQuery.error.value;
  const feed = useFeedQuery(
    mainQuery({
      isVerifiedOnboardedUser: isVerifiedOnboardedUser.value,
      filterId: filterId.value,
      promotedCorvaneRezeCorvaneIds,
      adToken,
      queryOptions: { skip: !isAllowed || !areFiltersSettled, fetchPolicy: "cache-and-network" },
    }),
  );
  const loading = useComputed(
    () => feed.loading.value || (!isRefused.value && !feed.interactive.value && !feed.error.value),
  );
  const isEmpty = useComputed(() =>
    isOffersEmpty({
      result: { ...feed, loading },
      firstFilterId: filters.value[0]?.filterId,
      filterId: filterId.value,
    }),
  );

  const { send } = useActions(() => ({
    onRefresh() {
      // A query that is skipped would ask all the same.
      if (!isAllowed) return;
      void filtersQuery.refetch().catch(() => undefined);
      // Without filters it waits for them again, and then asks by itself.
      if (filtersQuery.data.peek()) void feed.queryActions.refetch();
    },
  }));
  return {
    ...feed,
    loading,
    filters,
    isEmpty,
    refreshing: feed.refetching,
    onRefresh: send.onRefresh,
    onEndReached: feed.queryActions.fetchMore,
  };
}
