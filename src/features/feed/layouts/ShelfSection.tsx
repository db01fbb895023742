/*
 * Chooses the view for a row of cards: the carousel when the section's content hints ask for it,
 * otherwise the plain shelf, also when hints are missing. A section without cards draws nothing.
 */
import { SectionContentOption } from "@app/schema";
import type { FeedSection } from "@/features/feed/types";
import { CardCarousel } from "./CardCarousel";
import { CardShelf } from "./CardShelf";

/** Cards side by side. */
export function ShelfSection({ section }: { section: FeedSection<"ShelfSection"> }) {
  const { displayHints, items } = section;
  if (!items?.nodes?.length) return null;
  return displayHints?.contentHints?.options?.includes(SectionContentOption.CAROUSEL) ? (
    <CardCarousel section={section} nodes={items.nodes} />
  ) : (
    <CardShelf section={section} nodes={items.nodes} itemsInView={section.itemsInView} />
  );
}
