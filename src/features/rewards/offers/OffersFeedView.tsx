import { useSignalEffect } from "@preact/signals-react";
import { type RefObject, useContext, useState } from "react";
import { Platform } from "react-native";
import { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import type { PageType } from "@/core/currentPage/pageType";
import { t } from "@/core/i18n/translator";
import { TovoCashOffersSelectedFilterContext } from "@/features/feed/ads/selectedOffersFilter";
import type { FeedListHandle } from "@/features/feed/context/FeedContext";
import { Feed } from "@/features/feed/list/Feed";
import { useDynamicBottomTabBar, useDynamicHeightsEnabled } from "@/navigation/tabs/switches";
import { TabBarContextSetter } from "@/navigation/tabs/TabBarContextSetter";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { EmptyState } from "@/shared/components/small-views/EmptyState";
import { BoostedShopsSearchBarHeader } from "./BoostedShopsSearchBarHeader";
import { OffersBalanceHeader } from "./OffersBalanceHeader";
import { OffersHeader } from "./OffersHeader";
import { TovoAdsFilterBar } from "./TovoAdsFilterBar";
import { TovoCashOffersEmpty } from "./TovoCashOffersEmpty";
import { useCashAbove } from "./useCashAbove";
import type { OffersFeed } from "./useOffersFeed";

interface Props extends OffersFeed {
  pageType: PageType;
}

export function OffersFeedView({ isEmpty, ...offers }: Props) {
  const { isEnabled: hasDynamicTabBar } = useDynamicBottomTabBar();
  if (isEmpty.value) return <TovoCashOffersEmpty />;
  const content = <FilteredOffers {...offers} />;
  if (!hasDynamicTabBar) return <BoostedShopsSearchBarHeader>{content}</BoostedShopsSearchBarHeader>;
  return (
    <>
      <TabBarContextSetter searchTargetType="offers_search" />
      <OffersHeader />
      {content}
    </>
  );
}

/** The user's cash scrolls away with the offers; the filters below it stay at the top. */
function FilteredOffers({ filters, ...feed }: Omit<Props, "isEmpty">) {
  const { error, listRef } = feed;
  const { dynamicHeightsEnabled } = useDynamicHeightsEnabled();
  const { loading, cash } = useCashAbove(feed.loading);
  useSnapToTopOnFilterChange(listRef);
  const scrollY = useSharedValue(0);
  const balanceHeight = useSharedValue(0);
  const [filtersHeight, setFiltersHeight] = useState(0);
  const filtersStyle = useAnimatedStyle(() => ({
    opacity: balanceHeight.get() > 0 ? 1 : 0,
    transform: [{ translateY: Math.max(0, balanceHeight.get() - scrollY.get()) }],
  }));
  return (
    <Box flex={1} overflow="hidden">
      <Feed
        {...feed}
        loading={loading}
        scrollY={scrollY}
        estimatedItemSize={315}
        removeHeaderPadding
        // iPhones pull down the filters with the list. Elsewhere they would cover the spinner.
        spinnerTopOffset={Platform.OS === "ios" ? 0 : filtersHeight}
        errorComponent={error.value ? undefined : <NothingUnderFilter />}
        headerComponent={
          <>
            <Box
              paddingTop="space-8"
              onLayout={({ nativeEvent: { layout } }) => {
                // In browsers it has no height while another screen covers it.
                if (layout.height > 0) balanceHeight.set(layout.height);
              }}
            >
              {!dynamicHeightsEnabled && <OffersBalanceHeader cash={cash} />}
            </Box>
            <Box height={filtersHeight} />
          </>
        }
      />
      <ReanimatedBox
        position="absolute"
        top={0}
        left={0}
        right={0}
        style={filtersStyle}
        onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setFiltersHeight(layout.height)}
      >
        <TovoAdsFilterBar filters={filters} />
      </ReanimatedBox>
    </Box>
  );
}

const NothingUnderFilter = () => (
  <EmptyState title={t("TovoCash.Offers.NoneUnderFilter")} description={t("TovoCash.Offers.TryAnother")} />
);

function useSnapToTopOnFilterChange(list: RefObject<FeedListHandle | null>) {
  const selected = useContext(TovoCashOffersSelectedFilterContext);
  useSignalEffect(() => {
    if (selected.value) list.current?.scrollToTop();
  });
}
