// What the feed's list is told about its rows before it draws them.
import type { FeedSection } from "@/features/feed/types";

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

/** The height of a row, in points, until rows of its type are measured. */
export const ESTIMATED_ITEM_SIZE = 150;
