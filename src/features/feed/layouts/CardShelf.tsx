/*
 * Lays a section's cards out in a horizontal shelf and puts it back to its start when the row is
 * reused for another section. The scroll handler notes which section was scrolled, and a layout
 * effect compares that note with the new id before the screen is painted. Card width, gap and
 * margin serve both the drawing and getItemLayout, so they have to change together.
 */
import { useCallback, useLayoutEffect, useRef } from "react";
import type { FlatList, ListRenderItem } from "react-native";
import type { ContentNode, FeedSection } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { Shelf } from "@/shared/components/shelf/Shelf";
import { Spacing } from "@/shared/components/theme/sizes";
import { FeedCard } from "./FeedCard";
import { useContentMargin } from "./useContentMargin";

/**
 * The least number of cards drawn at first. CardShelf raises it to itemsInView rounded up: 4.5
 * gives 5, while 2 or null stays at 3.
 */
export const STANDARD_INITIAL_NUM_TO_RENDER = 3;
const SPACE_BETWEEN_CARDS = Spacing["space-8"];

interface Props {
  section: FeedSection;
  nodes: readonly ContentNode[];
  itemsInView?: number | null;
  snapScroll?: boolean;
}

/** A section's cards in a shelf that reaches the edges of the screen, or of the section's card. */
export function CardShelf({ section: { id, cardWidth, elevated }, nodes, itemsInView, snapScroll }: Props) {
  const margin = useContentMargin(elevated);
  const shelf = useRef<FlatList<ContentNode>>(null);
  // A ref and not state, because noting a scroll must not render the shelf again.
  const scrolledId = useRef<string>(undefined);
  useLayoutEffect(() => {
    if (!scrolledId.current || scrolledId.current === id) return;
    // The row was scrolled away and shows another section now, which begins with its first card.
    scrolledId.current = undefined;
    shelf.current?.scrollToOffset({ offset: 0, animated: false });
  }, [id]);

  const listLength = nodes.length;
  // Kept stable between renders so that the list does not see a new renderItem each time and draw
  // its cards again.
  const renderItem = useCallback<ListRenderItem<ContentNode>>(
    ({ item, index }) => (
      <Box width={cardWidth}>
        <FeedCard item={item} width={cardWidth} index={index} listLength={listLength} />
      </Box>
    ),
    [cardWidth, listLength],
  );
  const getItemLayout = useCallback(
    (_: unknown, index: number) => {
      // Lets the list place cards without measuring them. With cards of 100 and a gap of 8, the
      // card at index 2 begins at the margin plus 216.
      const offset = Spacing[margin] + index * (cardWidth + SPACE_BETWEEN_CARDS);
      return { index, length: cardWidth, offset };
    },
    [margin, cardWidth],
  );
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
        spaceBetweenItems={SPACE_BETWEEN_CARDS}
        getItemLayout={getItemLayout}
        onScroll={({ nativeEvent }) => {
          // Back at the start the note is cleared, so a later change of section needs no reset.
          scrolledId.current = nativeEvent.contentOffset.x > 0 ? id : undefined;
        }}
        initialNumToRender={Math.max(STANDARD_INITIAL_NUM_TO_RENDER, Math.ceil(itemsInView ?? 0))}
        windowSize={3}
      />
    </Box>
  );
}

/** The views of a row's cards are reused for its next section. */
export const placeAsKey = (_: ContentNode, index: number) => `ShelfSection-Item-${index}`;
