import { DYNAMIC_STORE_HEADER_HEIGHT, DYNAMIC_STORE_PILL_HEIGHT } from "@/features/store/page/metrics";
import { Spacing } from "@/shared/components/theme/sizes";

// In points.

/** Where the row of pills stands on the page: at the lower edge of the header's picture. */
export const TOP_POSITION = DYNAMIC_STORE_HEADER_HEIGHT - DYNAMIC_STORE_PILL_HEIGHT - Spacing["space-32"];
/** How far the page scrolls while the row's backdrop appears. */
export const MENU_PILL_SCROLL_Y_THRESHOLD = 20;
/** What the way back takes of the row in which the pills end up. */
export const BACK_BUTTON = 44;
/** Above and below the pills, for their shadows. */
export const ROW_PADDING = Spacing["space-12"];
