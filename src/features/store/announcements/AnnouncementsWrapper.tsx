import { useSignal } from "@preact/signals-react";
import { type ReactNode, useEffect, useMemo } from "react";
import { StyleSheet } from "react-native";
import {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { heightAfterScroll } from "@/features/shopping-event/banner/bannerHeight";
import { darkColorOf } from "@/features/store/colors/storeColors";
import type { StoreAnnouncement } from "@/features/store/page/context";
import { LoweredContent } from "@/navigation/tabs/BottomTabBarContext";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { ShownWhile } from "@/shared/components/motion/ShownWhile";
import { StatusBarOverDarkArea } from "@/shared/components/theme/StatusBarOverDarkArea";
import { Spacing } from "@/shared/components/theme/sizes";
import { AnnouncementList } from "./AnnouncementList";
import { canBeShown } from "./announcementKind";

interface Props {
  announcements: readonly StoreAnnouncement[] | undefined;
  /** While false, the page is unseen: there may be announcements to come. */
  isReady?: boolean;
  rezeId: string;
  rezeCorvaneId?: string | null;
  /** The store takes part in the current shopping event. */
  isFeatured?: boolean;
  /** The store's own colour. */
  backgroundColor?: string;
  /** Is told how high the announcements are with the status bar above them; 0 without any. */
  announcementsHeight: SharedValue<number>;
  // Of the page's list.
  scrollY: SharedValue<number>;
  atBottom: SharedValue<boolean>;
  /** The page. */
  children: ReactNode;
}

const REVEAL = { duration: 300 };

/** Above a page of a store: what it announces. It gives way while the user scrolls down, and comes back on the way up. */
export function AnnouncementsWrapper({
  announcements: given,
  isReady = true,
  backgroundColor,
  announcementsHeight,
  scrollY,
  atBottom,
  children,
  ...store
}: Props) {
  const { top: topInset } = useSafeAreaInsets();
  /** From the screen's top. The page's own room for the status bar lies under it. */
  const shownHeight = useSharedValue(topInset);
  /** No state: React would show that only once all below the store's header is drawn, and the page is unseen until then. */
  const measuredHeight = useSignal<number | undefined>(undefined);
  const isMeasured = measuredHeight.value !== undefined;
  const fullHeight = measuredHeight.value ?? topInset;
  const announcements = useMemo(() => given?.filter(canBeShown) ?? [], [given]);
  const hasAnnouncements = announcements.length > 0;

  const measure = (height: number) => {
    // Browsers measure pages behind another one, too. It would grow again before the eyes of who comes back.
    if (!height) return;
    announcementsHeight.set(height);
    // Who is on the way down is not interrupted.
    if (scrollY.get() <= 0) shownHeight.set(isMeasured ? withTiming(height, REVEAL) : height);
    measuredHeight.value = height;
  };
  useEffect(() => {
    if (hasAnnouncements) return;
    measuredHeight.value = undefined;
    announcementsHeight.set(0);
    shownHeight.set(topInset);
  }, [hasAnnouncements, topInset, measuredHeight, announcementsHeight, shownHeight]);

  useAnimatedReaction(
    () => scrollY.get(),
    (offset, previousOffset) => {
      const height = announcementsHeight.get();
      if (previousOffset === null || height <= topInset) return;
      shownHeight.set(
        heightAfterScroll({
          offset,
          previousOffset,
          shownHeight: shownHeight.get(),
          fullHeight: height,
          topInset,
          isEnabled: true,
          // A list that springs back from its end has not been scrolled up.
          isFeedChanging: atBottom.get(),
          isScreenFocused: true,
        }),
      );
    },
  );

  const isInSight = useDerivedValue(() => shownHeight.get() > topInset);
  const pageMotion = useAnimatedStyle(() => ({
    transform: [{ translateY: shownHeight.get() - topInset }],
  }));
  const areaMotion = useAnimatedStyle(() => ({
    // The last of it would cover the status bar of a page that has its own colours there.
    opacity: interpolate(shownHeight.get(), [topInset, topInset + Spacing["space-24"]], [0, 1], "clamp"),
    transform: [{ translateY: shownHeight.get() - announcementsHeight.get() }],
  }));
  return (
    <Box flex={1} overflow="hidden">
      <LoweredContent by={Math.max(0, fullHeight - topInset)}>
        {/* Seen earlier, it would move away under a finger. */}
        <ReanimatedBox
          flex={1}
          style={[pageMotion, { opacity: isReady && (isMeasured || !hasAnnouncements) ? 1 : 0 }]}
        >
          {children}
        </ReanimatedBox>
      </LoweredContent>
      {hasAnnouncements && (
        <ShownWhile signal={isInSight} is pointerEvents="box-none" style={styles.area}>
          <ReanimatedBox style={areaMotion}>
            <Box
              paddingBottom="space-12"
              backgroundColor="bg-fill-fixed-dark"
              style={[
                { paddingTop: topInset + Spacing["space-12"] },
                backgroundColor ? { backgroundColor: darkColorOf(backgroundColor) } : undefined,
              ]}
              onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}
            >
              <AnnouncementList announcements={announcements} {...store} />
            </Box>
          </ReanimatedBox>
          <StatusBarOverDarkArea shownHeight={shownHeight} middle={(topInset + fullHeight) / 2} />
        </ShownWhile>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({ area: { position: "absolute", top: 0, left: 0, right: 0 } });
