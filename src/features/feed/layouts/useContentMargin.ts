import { useFeed } from "@/features/feed/context/FeedContext";
import { DYNAMIC_CARD_SPACING } from "@/features/feed/sizes/stickyFeed";

/** The space beside a section's content, within the screen or within the section's card. */
export function useContentMargin(elevated: boolean) {
  const { dynamicHeightsEnabled } = useFeed();
  if (elevated) return "card-padding";
  return dynamicHeightsEnabled ? DYNAMIC_CARD_SPACING : "screen-margin";
}
