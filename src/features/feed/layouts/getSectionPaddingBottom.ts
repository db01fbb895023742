/*
 * Picks the space by precedence: an override wins, then ungrouped sections get the full section
 * gap, and grouped ones a smaller space that depends on item size.
 */
import { ContentItemSize } from "@app/schema";
import type { FeedSection } from "@/features/feed/types";
import type { SpacingToken } from "@/shared/components/theme/theme";

/** The space below a row of the feed. */
export function getSectionPaddingBottom(
  { grouped, metadata }: Pick<FeedSection, "grouped" | "metadata">,
  paddingBottomOverride?: SpacingToken,
): SpacingToken {
  if (paddingBottomOverride) return paddingBottomOverride;
  if (!grouped) return "section-gap";
  return metadata?.itemSize === ContentItemSize.S ? "space-12" : "space-16";
}
