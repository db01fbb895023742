// What the feed's list is told about its rows before it draws them.
import { MEDIA_BG_MIN_HEIGHT } from "@/features/feed/sizes/sectionLayout";
import type { FeedSection } from "@/features/feed/types";
import { isListSection, isSingleSection } from "@/features/feed/vocabulary/sections";

const keys = new WeakMap<FeedSection, string>();

/**
 * Gives each row a key of its own that it keeps when rows above it come or go, so that the list need not draw and
 * measure it anew. The rows of an expandable grid share an id, and later pages can repeat a section.
 */
export function withRowKeys(sections: readonly FeedSection[]) {
  const counts = new Map<string, number>();
  for (const section of sections) {
    const count = counts.get(section.id) ?? 0;
    counts.set(section.id, count + 1);
    keys.set(section, `${section.id}-${count}`);
  }
  return sections;
}

export const rowKeyOf = (section: FeedSection) => keys.get(section) ?? section.id;

/** Rows of one type are built alike and can take each other's views. */
export const getItemType = ({ __typename, metadata, displayHints }: FeedSection) =>
  [__typename, ...(metadata?.itemTypes ?? []), ...(displayHints?.options ?? [])].join("-");

/** The height of a row, in points, where nothing better is known. */
export const ESTIMATED_ITEM_SIZE = 150;
const ESTIMATED_SINGLE_SIZE = 300;

/** The row's height as the list knows it, or as far as its section tells one before a row of its type was measured. */
export function expectedHeight(section: FeedSection, known = ESTIMATED_ITEM_SIZE) {
  if (known !== ESTIMATED_ITEM_SIZE) return known;
  if (section.displayHints?.backgroundMedia || section.elevated) return MEDIA_BG_MIN_HEIGHT;
  if (isSingleSection(section)) return ESTIMATED_SINGLE_SIZE;
  if (!isListSection(section)) return ESTIMATED_ITEM_SIZE;
  const cards = section.items.nodes?.length ?? 0;
  return Math.ceil(cards / (section.itemsPerRow || 1)) * ESTIMATED_ITEM_SIZE;
}
