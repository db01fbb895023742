import { type ComponentProps, useLayoutEffect, useRef } from "react";
import type { HostInstance } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/core/i18n/translator";
import { hideFromAccessibility } from "@/core/lib/hideFromAccessibility";
import { getFormattedDayAndTime } from "@/features/shopping-event/countdown";
import type { ShoppingEvent } from "@/features/shopping-event/shoppingEvent";
import { useOpenShoppingEvent } from "@/features/shopping-event/useOpenShoppingEvent";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { Spacing } from "@/shared/components/theme/sizes";
import { AppThemeProvider } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { BannerBackground, useBannerColor } from "./BannerBackground";
import { getGiveawayToastDataFromShoppingEvent, isGiveawayToastVisible } from "./giveawayToast";
import { ShoppingEventBannerExpandedContent } from "./ShoppingEventBannerExpandedContent";
import { ShoppingEventBannerMinifiedContent } from "./ShoppingEventBannerMinifiedContent";
import { ShoppingEventClaimingToast } from "./ShoppingEventClaimingToast";

interface ShoppingEventBannerProps {
  shoppingEvent: ShoppingEvent;
  /** The large banner. Its screen draws the giveaway toast, for which the banner leaves room at its bottom. */
  expanded: boolean;
  /** Hears the height whenever that changes. */
  setBannerHeight: (height: number) => void;
  /** The screen's header covers the banner, and the status bar is the header's. */
  isBannerScrolledOver?: boolean;
  /** Of what lies on the event's picture. */
  contentStyle?: ComponentProps<typeof ReanimatedBox>["style"];
}

/** Announces the event at the top of a screen, under the status bar, and opens the event's page. */
export function ShoppingEventBanner({
  shoppingEvent,
  expanded,
  setBannerHeight,
  isBannerScrolledOver = false,
  contentStyle,
}: ShoppingEventBannerProps) {
  const { top } = useSafeAreaInsets();
  const open = useOpenShoppingEvent();

  // In the browser a page that is covered has no height. It would jump when the user comes back to it.
  const tellHeight = (height = 0) => {
    if (height > 0) setBannerHeight(Math.round(height));
  };
  const box = useRef<HostInstance>(null);
  // Home shows its feed as soon as it knows the small banner's height. The event would tell it some frames later.
  // biome-ignore lint/correctness/useExhaustiveDependencies(tellHeight): the event tells all others.
  useLayoutEffect(() => {
    if (!expanded) tellHeight(box.current?.offsetHeight);
  }, [expanded]);

  const { media } = shoppingEvent;
  const size = expanded ? "large" : "small";
  const { isDark } = useBannerColor({ media, size });
  const giveaway = getGiveawayToastDataFromShoppingEvent(shoppingEvent);
  const { title, subtitles } = getBannerTexts(shoppingEvent);

  return (
    // The texts have the colour of the theme's fills: light in the light theme, for dark backgrounds.
    <AppThemeProvider forceTheme={isDark ? "light" : "dark"}>
      {!isBannerScrolledOver && (
        <FocusAwareStatusBar animated barStyle={isDark ? "light-content" : "dark-content"} />
      )}
      <Box
        ref={box}
        paddingBottom="space-16"
        style={{ paddingTop: top + Spacing["space-8"] }}
        onLayout={({ nativeEvent }) => tellHeight(nativeEvent.layout.height)}
      >
        <BannerBackground media={media} size={size} />
        <ReanimatedBox style={contentStyle}>
          <Touchable feedback="opacity" accessibilityLabel={[title, ...subtitles].join(". ")} onPress={open}>
            {expanded ? (
              <ShoppingEventBannerExpandedContent shoppingEvent={shoppingEvent} />
            ) : (
              <ShoppingEventBannerMinifiedContent title={title} subtitles={subtitles} />
            )}
          </Touchable>
          {isGiveawayToastVisible(giveaway) && (
            <Box
              paddingTop={expanded ? "space-0" : "space-12"}
              paddingHorizontal="space-16"
              {...(expanded && onlyRoom)}
            >
              <ShoppingEventClaimingToast toast={giveaway} />
            </Box>
          )}
        </ReanimatedBox>
      </Box>
    </AppThemeProvider>
  );
}

/** As much as its texts need in the user's size. */
const onlyRoom = { opacity: 0, pointerEvents: "none", ...hideFromAccessibility(true) } as const;

/** What the event offers, and until when. */
function getBannerTexts({ texts, endDate }: ShoppingEvent) {
  const hasEnd = !!endDate && !Number.isNaN(Date.parse(endDate));
  const end =
    texts?.countdownText || (hasEnd && t("ShoppingEvents.DayLabels.Long", getFormattedDayAndTime(endDate)));
  return {
    title: texts?.bannerTitle ?? "",
    subtitles: [texts?.expandedBannerSubtitle, end].filter((text) => !!text) as string[],
  };
}
