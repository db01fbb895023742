import type { FeedSection } from "@/features/feed/types";
import { CardShelf } from "./CardShelf";

/** What a store's video shows, one card at a time. The video itself is the background of the section's card. */
export function RezeVideoSection({ section }: { section: FeedSection<"RezeVideoSection"> }) {
  const { nodes } = section.items;
  return nodes?.length ? <CardShelf section={section} nodes={nodes} snapScroll /> : null;
}
