import { useComputed } from "@preact/signals-react";
import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useAnimatedReaction, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { PageType } from "@/core/currentPage/pageType";
import { Feed } from "@/features/feed/list/Feed";
import { useFeedQuery } from "@/features/feed/query/useFeedQuery";
import { BORDER_RADIUS, ShoppingEventBanner } from "@/features/shopping-event/banner/ShoppingEventBanner";
import { useShoppingEvent } from "@/features/shopping-event/useShoppingEvent";
import { BaseLayout } from "@/navigation/chrome/BaseLayout";
import { useReactivePerformanceMeasurePropsSignal } from "@/observability/screens/usePerformanceMeasureProps";
import { Box } from "@/shared/components/box/Box";
import { NavigationHeader } from "@/shared/components/header/NavigationHeader";
import { Text } from "@/shared/components/text/Text";
import { Spacing } from "@/shared/components/theme/sizes";
import { useTheme } from "@/shared/components/theme/theme";
import { FeedDataReporter } from "./FeedDataReporter";
import { useShoppingEventColorUtils } from "./feedHeaders";

const FEED_ID = "deals";

/** The sale's own page: its banner, and under it what is on sale. */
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

  // The banner names the event. The title does, once the banner has left the screen.
  const [isPastBanner, setIsPastBanner] = useState(false);
  const scrollY = useSharedValue(0);
  const bannerHeight = useSharedValue(0);
  useAnimatedReaction(
    () => bannerHeight.get() > 0 && scrollY.get() > bannerHeight.get(),
    (isPast, wasPast) => isPast !== (wasPast ?? false) && scheduleOnRN(setIsPastBanner, isPast),
  );
  const isShown = shoppingEvent?.handle === eventSlug;

  return (
    <BaseLayout screenName={PageType.Others} performanceMeasurePropsSignal={measured}>
      <FeedDataReporter id={FEED_ID} loading={feed.loading} sections={feed.sections} />
      <Feed
        {...feed}
        pageType={PageType.Others}
        scrollY={scrollY}
        removeHeaderPadding={isShown}
        refreshing={feed.refetching}
        onRefresh={queryActions.refetch}
        onEndReached={queryActions.fetchMore}
        spinnerColor={spinnerColor && colors[spinnerColor]}
        headerComponent={
          isShown ? (
            // The banner reaches under what follows it.
            <Box style={{ paddingBottom: BORDER_RADIUS + Spacing["space-24"] }}>
              <ShoppingEventBanner
                expanded
                shoppingEvent={shoppingEvent}
                isBannerScrolledOver={isPastBanner}
                setBannerHeight={(height) => bannerHeight.set(height)}
              />
            </Box>
          ) : undefined
        }
      />
      <Box position="absolute" top={0} left={0} right={0}>
        <NavigationHeader
          backgroundColor={isShown && !isPastBanner ? "transparent" : "bg-fill"}
          titleComponent={
            isPastBanner ? (
              <Text variant="navigationTitle" numberOfLines={1} accessibilityRole="header">
                {shoppingEvent?.texts?.bannerTitle}
              </Text>
            ) : undefined
          }
        />
      </Box>
    </BaseLayout>
  );
}
