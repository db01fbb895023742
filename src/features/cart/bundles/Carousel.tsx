import type { Ref } from "react";
import type { FlatList, ListRenderItem } from "react-native";
import { type SharedValue, useAnimatedScrollHandler } from "react-native-reanimated";
import { Shelf } from "@/shared/components/shelf/Shelf";
import type { SpacingToken } from "@/shared/components/theme/sizes";
import { CarouselItemView } from "./CarouselItemView";

export interface CarouselProps<Item> {
  ref?: Ref<FlatList<Item>>;
  data: readonly Item[];
  keyExtractor: (item: Item, index: number) => string;
  renderItem: ListRenderItem<Item>;
  /** In points. */
  cardWidth: number;
  /** In points. */
  spaceBetweenCards: number;
  /** At both ends. */
  screenMargin?: Exclude<SpacingToken, "auto">;
  /** An item has come into view, and stayed for a moment. */
  onItemSeen?: (item: Item, index: number) => void;
  // For what moves with the cards, on the UI thread.
  externalScrollOffset?: SharedValue<number>;
  /** Gets the place of the card at the start, with the part of it that has gone. */
  interpolationIndex?: SharedValue<number>;
}

/** Cards side by side that tell where they are. */
export function Carousel<Item>({
  ref,
  keyExtractor,
  renderItem,
  cardWidth,
  spaceBetweenCards,
  onItemSeen,
  externalScrollOffset,
  interpolationIndex,
  ...list
}: CarouselProps<Item>) {
  const step = spaceBetweenCards + cardWidth;
  const onScroll = useAnimatedScrollHandler(({ contentOffset: { x } }) => {
    externalScrollOffset?.set(x);
    interpolationIndex?.set(x / step);
  });
  return (
    <Shelf
      {...list}
      ref={ref}
      scrollsOnUIThread
      keyExtractor={keyExtractor}
      renderItem={(row) => (
        <CarouselItemView
          id={keyExtractor(row.item, row.index)}
          width={cardWidth}
          onSeen={() => onItemSeen?.(row.item, row.index)}
        >
          {renderItem(row)}
        </CarouselItemView>
      )}
      snapScroll
      cardWidth={cardWidth}
      spaceBetweenItems={spaceBetweenCards}
      onScroll={onScroll}
    />
  );
}
