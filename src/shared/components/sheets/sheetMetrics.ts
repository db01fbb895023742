import { STANDARD_EASING } from "@/core/theme/motion";
import { Spacing } from "@/shared/components/theme/sizes";

export const SHEET_CARD_BORDER_RADIUS = "radius-28";
export const SHEET_CARD_PADDING_BOTTOM = "screen-margin";

/** Between a sheet and the edges of the window, in points. */
export const SHEET_MARGIN = Spacing["space-8"];
const MAX_WIDTH = 560;
export const sheetWidth = (windowWidth: number) => Math.min(windowWidth - 2 * SHEET_MARGIN, MAX_WIDTH);

/** For sheets that change their height. */
export const MORPHING_SHEET_CONFIG = { duration: 300, easing: STANDARD_EASING };
