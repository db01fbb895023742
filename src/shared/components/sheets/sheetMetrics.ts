import { STANDARD_EASING } from "@/core/theme/motion";

export const SHEET_CARD_BORDER_RADIUS = "radius-28";
export const SHEET_CARD_PADDING_BOTTOM = "screen-margin";

/** For sheets that change their height. */
export const MORPHING_SHEET_CONFIG = { duration: 300, easing: STANDARD_EASING };
