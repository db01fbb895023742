// In points, but for the delay.

/** Of the classic store's header. */
export const HEADER_HEIGHT = 320;
export const GRADIENT_HEIGHT = 100;
/** Of the dynamic store's header, and how far the page scrolls while it leaves. */
export const DYNAMIC_STORE_HEADER_HEIGHT = 360;
/** Milliseconds. */
export const ANNOUNCEMENT_SHOW_DELAY = 250;
