import {
  ITEM_HEIGHT_WITH_SPACING,
  ORDER_TRACKER_HEIGHT,
  ORDER_TRACKER_HEIGHT_WITH_SPACING,
  SNAP_OFFSET_SPACING,
} from "@/features/feed/sizes/stickyFeed";

/** Where the list rests, by the index of its rows. The user's deliveries above the cards are a short row. */
export const getSnapOffsets = (count: number, hasOrderTrackingSection: boolean) =>
  Array.from({ length: count }, (_, index) => {
    const offset = index * ITEM_HEIGHT_WITH_SPACING + SNAP_OFFSET_SPACING;
    if (!hasOrderTrackingSection) return offset;
    return index === 0 ? ORDER_TRACKER_HEIGHT : ORDER_TRACKER_HEIGHT_WITH_SPACING + offset;
  });
