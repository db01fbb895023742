import { useCallback, useLayoutEffect, useRef } from "react";
import type { FlatList, ListRenderItem } from "react-native";
import type { ContentNode, FeedSection } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { FeedCard } from "./FeedCard";

export const STANDARD_INITIAL_NUM_TO_RENDER = 3;

interface Props {
  section: FeedSection;
  nodes: readonly ContentNode[];
  itemsInView?: number | null;
  snapScroll?: boolean;
}

/** A section's cards in a shelf that reaches the edges of the screen, or of the section's card. */
export function CardShelf({ section: { id, cardWidth, elevated }, nodes, itemsInView, snapScroll }: Props) {
  const shelf = useRef<FlatList<ContentNode>>(null);
  const shownId = useRef(id);
  useLayoutEffect(() => {
    if (shownId.current === id) return;
    // The row was scrolled away and shows another section now, which begins with its first card.
    shownId.current = id;
    shelf.current?.scrollToOffset({ offset: 0, animated: false });
  }, [id]);

  const listLength = nodes.length;
  const renderItem = useCallback<ListRenderItem<ContentNode>>(
    ({ item, index }) => (
      <Box width={cardWidth}>
        <FeedCard item={item} width={cardWidth} index={index} listLength={listLength} />
      </Box>
    ),
    [cardWidth, listLength],
  );
  const margin = marginOf(elevated);
  return (
    <Box marginHorizontal={`-${margin}`}>
      <Shelf
        ref={shelf}
        data={nodes}
        renderItem={renderItem}
        keyExtractor={placeAsKey}
        screenMargin={margin}
        cardWidth={cardWidth}
        snapScroll={snapScroll}
        initialNumToRender={Math.max(STANDARD_INITIAL_NUM_TO_RENDER, Math.ceil(itemsInView ?? 0))}
        windowSize={3}
      />
    </Box>
  );
}

/** The space that the feed leaves beside a section's content, within the screen or within the section's card. */
export const marginOf = (elevated: boolean) => (elevated ? "card-padding" : "screen-margin");

/** The views of a row's cards are reused for its next section. */
export const placeAsKey = (_: ContentNode, index: number) => `ShelfSection-Item-${index}`;
