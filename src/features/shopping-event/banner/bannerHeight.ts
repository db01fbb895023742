interface Scroll {
  /** Of the feed; 0 or less at its top. */
  offset: number;
  previousOffset: number;
  /** How much of the banner the screen shows, and how much there is. */
  shownHeight: number;
  fullHeight: number;
  topInset: number;
  isEnabled: boolean;
  /** More sections arrive, and may move what the user sees. */
  isFeedChanging: boolean;
  isScreenFocused: boolean;
}

/** How much of the banner stays on the screen after the feed has scrolled. */
export function heightAfterScroll({
  offset,
  previousOffset,
  shownHeight,
  fullHeight,
  topInset,
  isEnabled,
  isFeedChanging,
  isScreenFocused,
}: Scroll) {
  "worklet";
  if (!isEnabled) return 0;
  if (offset <= 0) return Math.max(fullHeight, topInset);
  if (isFeedChanging || !isScreenFocused) return shownHeight;
  return Math.max(topInset, Math.min(fullHeight, shownHeight - (offset - previousOffset)));
}
