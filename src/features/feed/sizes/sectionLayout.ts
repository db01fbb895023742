import { Spacing } from "@/shared/components/theme/sizes";
import { WINDOW_WIDTH } from "./cardWidth";

/** Of a grid that names no number. */
export const DEFAULT_ITEMS_PER_ROW = 2;
/** What the cards of an elevated section share. */
export const elevatedContainerWidth = (width = WINDOW_WIDTH) => width - 2 * Spacing["space-16"];
/** The least height of a section with a background picture or video. */
export const MEDIA_BG_MIN_HEIGHT = 540;
export const MEDIUM_CARD_HEIGHT_MULTIPLIER = 0.5;
export const ELEVATED_SECTION_CARD_PADDING_BOTTOM = "space-20";

/** How much the next card of a shelf shows when one small card is in view. */
export const CONTENT_ITEM_SMALL_PEEK = 50;
export const CAROUSEL_PEEK_STANDARD = 100;
/** With very large text. */
export const CAROUSEL_PEEK_ACCESSIBLE = 50;

export const SECTION_WORDMARK_OVERLAY_WIDTH = WINDOW_WIDTH - 2 * Spacing["section-gap"];
export const SECTION_WORDMARK_OVERLAY_HEIGHT = 180;
export const SECTION_WORDMARK_OVERLAY_COMPACT_HEIGHT = 70;
export const SECTION_HEADER_WORDMARK_HEIGHT = 30;
export const SECTION_HEADER_WORDMARK_MAX_WIDTH = 200;

/** The gradient behind a section, from corner to corner. */
export const SECTION_GRADIENT_CONFIG = {
  colors: ["hsla(352, 65%, 15%, 1)", "hsla(343, 68%, 31%, 1)", "hsla(352, 65%, 15%, 1)"],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 1 },
  locations: [0, 0.8, 1],
};
