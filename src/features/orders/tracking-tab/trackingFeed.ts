export const TRACKING_FEED_ID = "tracking_tab";
/** Sections on the first page; what is fetched ahead is found only by the same number. */
export const TRACKING_FEED_PAGE_SIZE = 10;
