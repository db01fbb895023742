// What the feed's list is told about its rows before it draws them.
import { MEDIA_BG_MIN_HEIGHT } from "@/features/feed/sizes/sectionLayout";
import type { FeedSection } from "@/features/feed/types";
import { isListSection, isSingleSection } from "@/features/feed/vocabulary/sections";

/** The height of a row, in points, where nothing better is known. */
export const ESTIMATED_ITEM_SIZE = 150;
const ESTIMATED_SINGLE_SIZE = 300;

/** The rows of an expandable grid share their section's id, so the index is part of the key. */
export const extractKey = ({ id }: FeedSection, index: number) => `${id}-${index}`;

export const extractKeyWithoutIndex = ({ id }: FeedSection) => id;

/** Rows of one type are built alike and can take each other's views. */
export const getItemType = ({ __typename, metadata, displayHints }: FeedSection) =>
  [__typename, ...(metadata?.itemTypes ?? []), ...(displayHints?.options ?? [])].join("-");

/** Sets the row's height in `layout` as far as its section tells one. */
export function handleOverrideItemLayout(layout: { size?: number }, section: FeedSection) {
  if (section.displayHints?.backgroundMedia || section.elevated) {
    layout.size = MEDIA_BG_MIN_HEIGHT;
  } else if (isListSection(section)) {
    const cards = section.items.nodes?.length ?? 0;
    layout.size = Math.ceil(cards / (section.itemsPerRow || 1)) * ESTIMATED_ITEM_SIZE;
  } else if (isSingleSection(section)) {
    layout.size = ESTIMATED_SINGLE_SIZE;
  }
}
