/*
 * Centres a section's one card, with the section's decoration drawn before it and the card's
 * zIndex taken from the same decoration hook.
 */
import { MiddleDecoration } from "@/features/feed/decorations/MiddleDecoration";
import { useDecorationExists } from "@/features/feed/decorations/useDecorationExists";
import type { FeedSection } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { FeedCard } from "./FeedCard";

/** One card in the middle. */
export function SingleSection({ section }: { section: FeedSection<"SingleSection"> }) {
  const { item, cardWidth, displayHints } = section;
  const { contentZIndex, decorationType } = useDecorationExists(displayHints);
  // After the hook, which has to run on every render, and before the decoration, so a section
  // without a card shows neither.
  if (!item) return null;
  return (
    <Box alignItems="center" justifyContent="center" testID="SingleSection">
      <MiddleDecoration decorationType={decorationType} />
      <Box width={cardWidth} justifyContent="center" zIndex={contentZIndex}>
        <FeedCard item={item} index={0} listLength={1} width={cardWidth} />
      </Box>
    </Box>
  );
}
