// In points.

/** Of the classic store's header. */
export const HEADER_HEIGHT = 320;
/** Of the dynamic store's header, and how far the page scrolls while it leaves. */
export const DYNAMIC_STORE_HEADER_HEIGHT = 360;
/** Of all that stands in a row over the dynamic header. */
export const DYNAMIC_STORE_PILL_HEIGHT = 40;
