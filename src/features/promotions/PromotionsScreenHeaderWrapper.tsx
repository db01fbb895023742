import { type ReactNode, useEffect, useMemo, useState } from "react";
import { type LayoutChangeEvent, StyleSheet } from "react-native";
import {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from "react-native-reanimated";
import { SafeAreaInsetsContext, useSafeAreaInsets } from "react-native-safe-area-context";
import { scheduleOnRN } from "react-native-worklets";
import type { PageType } from "@/core/currentPage/pageType";
import { useEventBusConsumer } from "@/core/eventBus";
import { useActions } from "@/core/state/hooks";
import { BORDER_RADIUS } from "@/features/shopping-event/banner/BannerBackground";
import { heightAfterScroll } from "@/features/shopping-event/banner/bannerHeight";
import { LoweredContent } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { ShownWhile } from "@/shared/components/motion/ShownWhile";
import { StatusBarOverDarkArea } from "@/shared/components/theme/StatusBarOverDarkArea";
import { Spacing } from "@/shared/components/theme/sizes";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { usePromotionsScreenHeaderAnimation } from "./headerAnimation";
import { MAX_CONTENT_HEIGHT, PromotionsScreenHeader } from "./PromotionsScreenHeader";
import type { PromotionHeaderFragment } from "./promotions.generated";

interface Props {
  // Of the page's list.
  scrollY: SharedValue<number>;
  atBottom: SharedValue<boolean>;
  promotionsScreenHeader: PromotionHeaderFragment | undefined;
  promotionHandle: string;
  pageType: PageType;
  screenName?: string;
  /** The page. Under a promotion its inset is only for its round corners. */
  children: ReactNode;
}

/** Above a page: the promotion that it advertises. The page covers it while the user scrolls down. */
export function PromotionsScreenHeaderWrapper({
  scrollY,
  atBottom,
  promotionsScreenHeader,
  promotionHandle,
  pageType,
  screenName,
  children,
}: Props) {
  const insets = useSafeAreaInsets();
  const topInset = insets.top;
  const { titleBarHeight } = usePromotionsScreenHeaderAnimation();
  const isThere = !!promotionsScreenHeader;
  const isUnfoldable = !!promotionsScreenHeader?.innerBanner;

  /** From the screen's top. */
  const shownHeight = useSharedValue(topInset);
  const fullHeight = useSharedValue(topInset);
  const accordionExpanded = useSharedValue(false);
  const [isExpanded, setIsExpanded] = useState(false);
  const isClaiming = useIsClaiming();

  const measure = (height: number) => {
    // Browsers measure pages behind another one, too.
    if (!height) return;
    // Who sees all of it goes on to do so while it unfolds.
    const wasInFull = shownHeight.get() >= fullHeight.get();
    fullHeight.set(height);
    shownHeight.set(wasInFull ? height : Math.min(height, shownHeight.get()));
  };
  const { send } = useActions(() => ({
    measureTitleBar({ nativeEvent }: LayoutChangeEvent) {
      if (nativeEvent.layout.height) titleBarHeight.value = nativeEvent.layout.height;
    },
  }));
  useEffect(() => {
    // Nobody could close what there is no more of.
    if (!isUnfoldable) accordionExpanded.set(false);
  }, [isUnfoldable, accordionExpanded]);
  useEffect(() => {
    if (isThere) return;
    shownHeight.set(topInset);
    fullHeight.set(topInset);
    titleBarHeight.value = 0;
  }, [isThere, topInset, shownHeight, fullHeight, titleBarHeight]);

  useAnimatedReaction(
    () => scrollY.get(),
    (offset, previousOffset) => {
      if (!isThere || accordionExpanded.get()) return;
      shownHeight.set(
        heightAfterScroll({
          offset,
          previousOffset: previousOffset ?? 0,
          shownHeight: shownHeight.get(),
          fullHeight: fullHeight.get(),
          topInset,
          isEnabled: true,
          // A list that springs back from its end has not been scrolled up.
          isFeedChanging: atBottom.get(),
          isScreenFocused: true,
        }),
      );
    },
    [isThere, topInset],
  );
  useAnimatedReaction(
    () => accordionExpanded.get(),
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsExpanded, now);
    },
  );

  const isInSight = useDerivedValue(() => shownHeight.get() > topInset);
  const pageMotion = useAnimatedStyle(() => {
    const radius = interpolate(shownHeight.get(), [topInset, topInset + 4], [0, BORDER_RADIUS], "clamp");
    return {
      // It takes its place some moments after the promotion is measured.
      opacity: isThere && fullHeight.get() <= topInset ? 0 : 1,
      borderTopLeftRadius: isThere ? radius : 0,
      borderTopRightRadius: isThere ? radius : 0,
      transform: [{ translateY: isThere ? shownHeight.get() : 0 }],
    };
  }, [isThere, topInset]);
  const areaMotion = useAnimatedStyle(() => ({
    // The last of it would stay behind the status bar of the page.
    opacity: interpolate(shownHeight.get(), [topInset, topInset + BORDER_RADIUS], [0, 1], "clamp"),
  }));

  const isMeasured = titleBarHeight.value > 0;
  const loweredBy = isThere ? topInset + titleBarHeight.value + (isExpanded ? MAX_CONTENT_HEIGHT : 0) : 0;
  return (
    <Box flex={1} overflow="hidden">
      {isThere && (
        <AppThemeProvider forceTheme="dark">
          <ShownWhile signal={isInSight} is style={styles.area}>
            <ReanimatedBox style={areaMotion}>
              {/* Also behind the page's round corners. */}
              <Box
                backgroundColor="bg-fill-secondary"
                style={[StyleSheet.absoluteFill, { bottom: -BORDER_RADIUS }]}
              />
              <Box
                testID="PROMOTIONS_SCREEN_HEADER"
                style={{ paddingTop: topInset }}
                onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
              >
                <PromotionsScreenHeader
                  promotionsScreenHeader={promotionsScreenHeader}
                  promotionHandle={promotionHandle}
                  pageType={pageType}
                  screenName={screenName}
                  accordionExpanded={accordionExpanded}
                  claiming={isClaiming}
                  onTitleBarLayout={send.measureTitleBar}
                />
              </Box>
            </ReanimatedBox>
            <StatusBarOverDarkArea shownHeight={shownHeight} middle={topInset + titleBarHeight.value / 2} />
          </ShownWhile>
        </AppThemeProvider>
      )}
      <SafeAreaInsetsContext
        value={useMemo(() => (isThere ? { ...insets, top: Spacing["space-8"] } : insets), [insets, isThere])}
      >
        <LoweredContent by={loweredBy}>
          {/* Seen earlier, it would move away under a finger. */}
          <Box flex={1} opacity={!isThere || isMeasured ? 1 : 0}>
            <ReanimatedBox flex={1} overflow="hidden" backgroundColor="bg-fill" style={pageMotion}>
              {children}
            </ReanimatedBox>
          </Box>
        </LoweredContent>
      </SafeAreaInsetsContext>
    </Box>
  );
}

/** Whether any promotion is being claimed. */
function useIsClaiming() {
  const [isClaiming, setIsClaiming] = useState(false);
  useEventBusConsumer({ eventId: "promotions_claim_start", observer: () => setIsClaiming(true) });
  useEventBusConsumer({ eventId: "promotions_claim_end", observer: () => setIsClaiming(false) });
  return isClaiming;
}

const styles = StyleSheet.create({ area: { position: "absolute", top: 0, left: 0, right: 0 } });
