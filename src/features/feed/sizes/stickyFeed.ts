// The measures of the home feed in which one card at a time snaps into place. Times are in milliseconds.
import { Dimensions, Platform } from "react-native";
import { Spacing } from "@/shared/components/theme/sizes";

/** Around the cards of feeds with dynamic card heights. */
export const DYNAMIC_CARD_SPACING = "space-8";
export const NON_ELEVATED_ITEM_SPACING = "space-16";
export const ITEM_SPACING = Spacing["space-16"];
export const CHROME_HEIGHT = 24;
export const SCREEN_MIDPOINT_HEIGHT = Dimensions.get("screen").height / 2;

export const stickyItemHeight = (windowHeight: number, platform: string) =>
  Math.max(500, (windowHeight - CHROME_HEIGHT) * (platform === "android" ? 0.67 : 0.65));
export const ITEM_HEIGHT = stickyItemHeight(Dimensions.get("window").height, Platform.OS);
/** From one card's resting place to the next one's. */
export const ITEM_HEIGHT_WITH_SPACING = ITEM_HEIGHT + ITEM_SPACING;
export const ESTIMATED_ITEM_SIZE = ITEM_HEIGHT_WITH_SPACING;
export const DRAW_DISTANCE = 1.5 * ITEM_HEIGHT;
export const SNAP_OFFSET_SPACING = Platform.OS === "ios" ? 0 : ITEM_SPACING / 2;

export const ORDER_TRACKER_HEIGHT = 96;
export const ORDER_TRACKER_HEIGHT_WITH_SPACING = ORDER_TRACKER_HEIGHT + ITEM_SPACING;
export const ANIMATED_WORDMARK_HEIGHT = 200;

export const ANIMATION_DURATION = 300;
export const ANIMATION_INTRO_DISPLAY_TIME = 600;
export const ANIMATION_SOFT_DELAY = 60;
/** When each layer of a card moves, and how far it slides up. */
export const CONTENT_ANIMATION_VALUES = {
  intro: {
    header: { delay: 600, yTranslation: 80 },
    content: { delay: 600, yTranslation: 80 },
    footer: { delay: 600, yTranslation: 80 },
  },
  default: {
    header: { delay: 60, yTranslation: 0 },
    content: { delay: 60, yTranslation: 80 },
    footer: { delay: 84, yTranslation: 160 },
  },
};
