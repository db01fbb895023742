import { HEADER_HEIGHT_WITH_STATUSBAR } from "@/shared/components/layout/metrics";

/** Of one action under the card that a long press lifts. */
export const PILL_HEIGHT = 32;

/** How much the card grows: not when it fills the screen's width, most when it is small. */
export const NO_SCALE = 1;
export const DEFAULT_SCALE = 1.1;
export const EXTRA_SCALE = 1.5;

/** A lifted card whose top lies above this fades in, because it leaves from under the header. */
export const FADE_THRESHOLD = HEADER_HEIGHT_WITH_STATUSBAR + 50;
