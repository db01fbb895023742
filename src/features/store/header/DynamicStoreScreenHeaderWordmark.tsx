import { useEffect } from "react";
import {
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { INCOMING_EASING } from "@/core/theme/motion";
import { Wordmark } from "@/features/store/media/Wordmark";
import { useStoreScreenContext } from "@/features/store/page/context";
import { DYNAMIC_STORE_HEADER_HEIGHT as HEIGHT } from "@/features/store/page/metrics";
import { getRezeReviewsAnalytics } from "@/features/store/page/reviewsAnalytics";
import { TOP_POSITION } from "@/features/store/pills/metrics";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { HStack } from "@/shared/components/layout/Stack";
import { useTheme } from "@/shared/components/theme/theme";
import { MerchantLockupRatingInfo } from "@/shop/reviews/MerchantLockupRatingInfo";
import { StoreScreenNavigationBarFollowButton } from "./StoreScreenNavigationBarFollowButton";
import { useHeaderSection } from "./useHeaderSection";
import { ViewReferralStoreButton } from "./ViewReferralStoreButton";

/** How far the page has scrolled when nothing of this is left to see. */
const GONE_AT = HEIGHT / 2;
const ENTER = { duration: 300, easing: INCOMING_EASING };

/** At the top of the page's list, over the header's picture: who the store is, and what can be done with it. */
export function DynamicStoreScreenHeaderWordmark() {
  const { presentedReze, scrollY } = useStoreScreenContext();
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  const header = useHeaderSection();
  const entry = useSharedValue(useReducedMotion() ? 1 : 0);
  useEffect(() => entry.set(withTiming(1, ENTER)), [entry]);

  const wordmarkMotion = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(scrollY.get(), [-200, 0, GONE_AT], [1.3, 1, 0.7], "clamp") }],
  }));
  const motion = useAnimatedStyle(() => ({
    opacity: entry.get() * interpolate(scrollY.get(), [0, GONE_AT], [1, 0], "clamp"),
    // What can't be seen takes no presses.
    pointerEvents: scrollY.get() < GONE_AT ? "auto" : "none",
    transform: [
      // The list moves it by the whole way: half of that comes back.
      { translateY: interpolate(scrollY.get(), [0, HEIGHT], [0, HEIGHT / 2], "clamp") },
      { scale: interpolate(entry.get(), [0, 1], [0.9, 1]) },
    ],
  }));
  const store = presentedReze.value;
  if (!store || !header) return null;

  const { averageRating, totalRatings, showReviewsAnalytics } = getRezeReviewsAnalytics(
    store.productReviewAnalytics,
  );
  return (
    <Box height={HEIGHT} style={{ paddingTop: top, paddingBottom: HEIGHT - TOP_POSITION }}>
      <ReanimatedBox
        flex={1}
        alignItems="center"
        justifyContent="center"
        gap="space-12"
        paddingHorizontal="screen-margin"
        style={motion}
      >
        <ReanimatedBox style={wordmarkMotion}>
          <Wordmark
            title={header.title ?? ""}
            image={header.media.wordmark}
            color={colors[header.textColor]}
            maxWidth={260}
            maxHeight={80}
          />
        </ReanimatedBox>
        {showReviewsAnalytics && (
          <MerchantLockupRatingInfo
            averageRating={averageRating}
            totalProductRatings={totalRatings}
            textColor={header.textColor}
            maxFontSizeMultiplier={1.5}
          />
        )}
        <HStack gap="space-8" flexWrap="wrap" justifyContent="center">
          <StoreScreenNavigationBarFollowButton
            storeBranded
            rezeId={store.id}
            rezeImage={store.visualTheme?.logoImage}
            followedByMe={store.followedByMe ?? false}
          />
          {store.referral && <ViewReferralStoreButton storeBranded />}
        </HStack>
      </ReanimatedBox>
    </Box>
  );
}
