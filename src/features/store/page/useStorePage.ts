import { NetworkStatus } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { computed, signal, useComputed } from "@preact/signals-react";
import { useRoute } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import type { NativeScrollEvent } from "react-native";
import { useSharedValue } from "react-native-reanimated";
import { usePageViewUuid } from "@/analytics/usePageViewUuid";
import { PageType } from "@/core/currentPage/pageType";
import { useActions, useConst } from "@/core/state/hooks";
import { cashAnnouncements } from "@/features/store/cash-offer/cashAnnouncements";
import { useQuerySignal } from "@/network/hooks/useQuerySignal";
import { useAuthentication } from "@/network/session/authentication";
import { useMiniAppContext } from "@/shop/minis/useMiniAppContext";
import { useTovoCashBack } from "@/shop/rewards/useTovoCashBack";
import { PresentedStoreFragmentDoc } from "@/shop/store/stores.generated";
import type { StorePageData, StoreReze, StoreScreen } from "./context";
import { StoreCashOfferDocument, StoreDocument } from "./store.generated";
import { useGuestOffers } from "./useGuestOffers";
import { useProductPageViewedListener } from "./useProductPageViewedListener";
import { useStoreAnnouncements } from "./useStoreAnnouncements";

/** The server has answered, and knows no such store. */
export const noStore = new Error("No store received");

/** Everything that the views of one store's page share. */
export function useStorePage(): StoreScreen {
  const { params } = useRoute() as { params?: { rezeId?: string } };
  // Another store opens another screen.
  const rezeId = useConst(params?.rezeId ?? "");
  const { cache } = useApolloClient();
  const { pageViewUuid } = usePageViewUuid();
  const { isRenderedInMini } = useMiniAppContext();
  const { isVerifiedOnboardedUser } = useAuthentication();
  const showsGuestOffers = useGuestOffers();
  const { formattedRate } = useTovoCashBack();
  const userRate = useConst(() => signal(formattedRate));
  useLayoutEffect(() => {
    userRate.value = formattedRate;
  }, [userRate, formattedRate]);

  const store = useQuerySignal(StoreDocument, {
    // A mini doesn't lead into others.
    variables: { id: rezeId, includeMinisV2: !isRenderedInMini },
    fetchPolicy: "cache-and-network",
    useDefaultErrorHandling: false,
  });
  const hasCashOffer = rezeId !== "" && (isVerifiedOnboardedUser.value || showsGuestOffers);
  const cash = useQuerySignal(StoreCashOfferDocument, {
    variables: { rezeId },
    fetchPolicy: "cache-and-network",
    skip: !hasCashOffer,
    // The store can be used without them.
    useDefaultErrorHandling: false,
  });
  useProductPageViewedListener({ rezeId });

  const state = useConst(() => {
    const reze = computed((): StoreReze | undefined => store.data.value?.reze ?? undefined);
    const known = cache.readFragment({
      fragment: PresentedStoreFragmentDoc,
      fragmentName: "PresentedStore",
      from: { __typename: "Reze", id: rezeId },
    });
    const presentedReze = computed(() => reze.value ?? known ?? undefined);
    return {
      reze,
      presentedReze,
      cashOffer: cash.data,
      interactive: computed(() => reze.value !== undefined),
      shippingWarning: computed(() => reze.value?.shippingWarning ?? undefined),
      error: computed(() => {
        const isAnswered =
          store.networkStatus.value === NetworkStatus.ready && store.data.value !== undefined;
        return store.error.value ?? (isAnswered && !reze.value ? noStore : undefined);
      }),
      sections: computed(() => reze.value?.sections ?? []),
      navigationItems: computed(() => reze.value?.navigationItems ?? []),
      ineligible: computed(() => presentedReze.value?.ineligible || undefined),
      pageData: computed(
        (): StorePageData => ({
          pageViewUuid,
          pageType: PageType.Store,
          rezeId,
          rezeCorvaneId: reze.value?.corvaneId ?? "",
        }),
      ),
      showTypeahead: signal(false),
    };
  });

  const aboveThePage = useStoreAnnouncements({
    own: useComputed(() => state.reze.value?.announcements),
    isStoreKnown: useComputed(() => !!state.reze.value || !!state.error.value),
    cash: useComputed(() => cashAnnouncements(cash.data.value, userRate.value)),
    isCashKnown: useComputed(
      () => cash.data.value !== undefined || cash.networkStatus.value >= NetworkStatus.ready,
    ),
    isPresentable: useComputed(() => !!state.presentedReze.value),
  });

  const scrollY = useSharedValue(0);
  const atBottom = useSharedValue(false);
  const measures = {
    announcementsHeight: useSharedValue(0),
    navigationBarHeight: useSharedValue(0),
    showStickyCategoryTabBar: useSharedValue(false),
    lockupLayoutY: useSharedValue(0),
  };

  const { send } = useActions(() => ({
    async refetch() {
      await Promise.allSettled([store.refetch(), hasCashOffer && cash.refetch()]);
    },
  }));

  return useConst(() => ({
    ...state,
    ...aboveThePage,
    ...measures,
    rezeId,
    refetch: send.refetch,
    scrollY,
    atBottom,
    onScroll: ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) => {
      "worklet";
      atBottom.set(contentOffset.y + layoutMeasurement.height >= contentSize.height);
      scrollY.set(contentOffset.y);
    },
  }));
}
