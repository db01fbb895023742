import { SectionDisplayOption } from "@app/schema";
import type { ServerSection } from "@/features/feed/serverTypes";
import { DEFAULT_ITEMS_PER_ROW } from "@/features/feed/sizes/sectionLayout";
import type { FeedSection } from "@/features/feed/types";
import { isListSection, isRenderableSection } from "@/features/feed/vocabulary/sections";
import { prepareSection, type SectionPosition } from "./prepareSection";

export interface FeedSectionOptions {
  /** The text is very large: cards stand one a row, and no section has a fixed height. */
  isAccessibleFontScale?: boolean;
  /** Of the feed, in points, where it is narrower than the window. */
  containerWidth?: number;
  /** Narrower margins, for the feed whose cards have heights of their own. */
  dynamicHeightsEnabled?: boolean;
  /** Leaves out the previews of pictures. */
  skipThumbhash?: boolean;
}

/**
 * All sections of a feed as its list draws them, without those that it can't. Positions count from the first
 * section given, so pass every loaded one.
 */
export function toFeedSections(
  sections: readonly ServerSection[] | null | undefined,
  options: FeedSectionOptions = {},
): FeedSection[] {
  const result: FeedSection[] = [];
  const position: SectionPosition = { yPos: 0, relativeRow: 0, absoluteRow: 0 };
  let group: string | null | undefined;
  for (const section of sections ?? []) {
    if (!isRenderableSection(section)) continue;
    const { metadata, displayHints } = section;
    if (metadata?.sectionId !== group || !displayHints?.grouped) position.relativeRow = 0;
    group = metadata?.sectionId;

    const { rows, height } = rowsOf(section, position, options);
    result.push(...rows);
    position.yPos += 1;
    position.relativeRow += height;
    position.absoluteRow += height;
  }
  return result;
}

interface Rows {
  /** What the list gets: the section, or the rows of an expandable grid. */
  rows: FeedSection[];
  /** In rows of cards. */
  height: number;
}

const known = new WeakMap<ServerSection, Map<string, Rows>>();

/** The cache gives an unchanged section as the same object. Its rows stay the same too, and don't draw anew. */
function rowsOf(section: ServerSection, position: SectionPosition, options: FeedSectionOptions): Rows {
  const { yPos, relativeRow, absoluteRow } = position;
  const { isAccessibleFontScale, containerWidth, dynamicHeightsEnabled, skipThumbhash } = options;
  const place = [yPos, relativeRow, absoluteRow, containerWidth];
  const key = [...place, isAccessibleFontScale, dynamicHeightsEnabled, skipThumbhash].join();
  const versions = known.get(section) ?? new Map<string, Rows>();
  known.set(section, versions);
  const found = versions.get(key);
  if (found) return found;

  const prepared = prepareSection(section, position, options);
  const rows = { rows: splitIfExpandable(prepared), height: heightOf(prepared) };
  versions.set(key, rows);
  return rows;
}

function heightOf(section: FeedSection) {
  if (!isListSection(section)) return 1;
  const cards = section.items.nodes?.length ?? 0;
  return Math.max(1, Math.ceil(cards / (section.itemsPerRow || DEFAULT_ITEMS_PER_ROW)));
}

/** Each row of an expandable grid is an entry of the list, so that a long one is drawn as it is scrolled to. */
function splitIfExpandable(section: FeedSection): FeedSection[] {
  const isExpandable = section.displayHints?.options?.includes(SectionDisplayOption.EXPANDABLE);
  if (!isExpandable || !isListSection(section)) return [section];
  const { itemsPerRow, items } = section;
  const { nodes = [] } = items;
  if (!itemsPerRow || nodes.length === 0) return [section];

  return Array.from({ length: Math.ceil(nodes.length / itemsPerRow) }, (_, row) => {
    const start = row * itemsPerRow;
    const isFirst = row === 0;
    const isLast = start >= nodes.length - itemsPerRow;
    return {
      ...section,
      virtual: true,
      items: { ...items, nodes: nodes.slice(start, start + itemsPerRow) },
      header: isFirst ? section.header : undefined,
      footer: isLast ? section.footer : undefined,
      trackingId: isFirst ? section.trackingId : undefined,
      grouped: !isLast,
    };
  });
}
