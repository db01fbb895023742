import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { useQuillet } from "@/analytics/useQuillet";
import { EntityType } from "@/analytics/vocabulary";
import { safeFireAndForget } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { getFormattedDayAndTime } from "@/features/shopping-event/countdown";
import { EventBackground } from "@/features/shopping-event/EventBackground";
import {
  getShoppingEventMediaBackgroundColorByHandle,
  MediaHandle,
  type ShoppingEvent,
} from "@/features/shopping-event/shoppingEvent";
import { useUrlNavigationHandler } from "@/navigation/links/openUrl";
import { Box } from "@/shared/components/box/Box";
import { isDarkColor } from "@/shared/components/images/colorTests";
import { FocusAwareStatusBar } from "@/shared/components/theme/FocusAwareStatusBar";
import { BorderRadii, Spacing } from "@/shared/components/theme/sizes";
import { AppThemeProvider, useTheme } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import { getGiveawayToastDataFromShoppingEvent, isGiveawayToastVisible } from "./giveawayToast";
import { ShoppingEventBannerExpandedContent } from "./ShoppingEventBannerExpandedContent";
import { ShoppingEventBannerMinifiedContent } from "./ShoppingEventBannerMinifiedContent";
import { CLAIMING_TOAST_HEIGHT, ShoppingEventClaimingToast } from "./ShoppingEventClaimingToast";

/** What follows the banner has round corners; the banner shows behind them. */
export const BORDER_RADIUS = BorderRadii["radius-28"];

const backgrounds = {
  large: {
    image: MediaHandle.TOP_BANNER_BACKGROUND_IMAGE_APP,
    video: MediaHandle.TOP_BANNER_BACKGROUND_VIDEO_APP,
  },
  small: {
    image: MediaHandle.TOP_SHORT_BANNER_BACKGROUND_IMAGE_APP,
    video: MediaHandle.TOP_SHORT_BANNER_BACKGROUND_VIDEO_APP,
  },
};

interface ShoppingEventBannerProps {
  shoppingEvent: ShoppingEvent;
  /** The large banner. Its screen draws the giveaway toast, for which the banner leaves room at its bottom. */
  expanded: boolean;
  /** Hears the height whenever that changes. */
  setBannerHeight: (height: number) => void;
  /** The screen's header covers the banner, and the status bar is the header's. */
  isBannerScrolledOver?: boolean;
}

/** Announces the event at the top of a screen, under the status bar, and opens the event's page. */
export function ShoppingEventBanner({
  shoppingEvent,
  expanded,
  setBannerHeight,
  isBannerScrolledOver = false,
}: ShoppingEventBannerProps) {
  const { top } = useSafeAreaInsets();
  const { colors } = useTheme();
  const { reportEvent } = useQuillet();
  const openUrl = useUrlNavigationHandler();

  const { handle, destinationUrl, media } = shoppingEvent;
  const background = expanded ? backgrounds.large : backgrounds.small;
  const color =
    getShoppingEventMediaBackgroundColorByHandle(background.image, media) ?? colors["bg-fill-brand"];
  const isDark = isDarkColor(color);
  const giveaway = getGiveawayToastDataFromShoppingEvent(shoppingEvent);
  const { title, subtitles } = getBannerTexts(shoppingEvent);

  const open = () => {
    reportEvent({
      type: "entity_interaction",
      entityId: handle,
      entityType: EntityType.ShoppingEventCard,
    });
    if (destinationUrl) safeFireAndForget(() => openUrl({ url: destinationUrl }));
  };

  return (
    // The texts have the colour of the theme's fills: light in the light theme, for dark backgrounds.
    <AppThemeProvider forceTheme={isDark ? "light" : "dark"}>
      {!isBannerScrolledOver && (
        <FocusAwareStatusBar animated barStyle={isDark ? "light-content" : "dark-content"} />
      )}
      <Box
        paddingBottom="space-16"
        style={{ paddingTop: top + Spacing["space-8"] }}
        onLayout={({ nativeEvent }) => setBannerHeight(nativeEvent.layout.height)}
      >
        <Box style={[styles.background, { backgroundColor: color }]}>
          <EventBackground media={media} {...background} withScrim={expanded && isDark} />
        </Box>
        <Touchable feedback="opacity" accessibilityLabel={[title, ...subtitles].join(". ")} onPress={open}>
          {expanded ? (
            <ShoppingEventBannerExpandedContent shoppingEvent={shoppingEvent} />
          ) : (
            <ShoppingEventBannerMinifiedContent title={title} subtitles={subtitles} />
          )}
        </Touchable>
        {isGiveawayToastVisible(giveaway) &&
          (expanded ? (
            <Box height={CLAIMING_TOAST_HEIGHT} />
          ) : (
            <Box paddingTop="space-12" paddingHorizontal="space-16">
              <ShoppingEventClaimingToast toast={giveaway} />
            </Box>
          ))}
      </Box>
    </AppThemeProvider>
  );
}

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

const styles = StyleSheet.create({
  background: { ...StyleSheet.absoluteFill, bottom: -BORDER_RADIUS, overflow: "hidden" },
});
