/*
 * Wraps a board's card in a view whose opacity follows the scroll position of the feed. The fading
 * runs in an animated style from the shared value, so scrolling needs no React render. The memo
 * spares cards whose props stay the same.
 */
import { memo } from "react";
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import { Card } from "../card/Card";
import { type KnownBoard, useBoardActions } from "./BoardsProvider";
import { CARD, SNAP_HEIGHT } from "./geometry";

interface Props {
  item: KnownBoard;
  index: number;
  /** How far the list is scrolled, in points. */
  scrollY?: SharedValue<number>;
  boardId: number;
  onPress: (board: KnownBoard) => void;
}

/** One board of the feed. Those above and below the one in view are faint. */
export const CardItem = memo(function CardItem({ item, index, scrollY, boardId, onPress }: Props) {
  const { setLiked } = useBoardActions();
  // For index 2 the opacity is 1 at 2 * SNAP_HEIGHT, 0.65 half a step away and 0.3 from a whole
  // step on, where the clamp holds it. Without scrollY the position counts as 0.
  const fading = useAnimatedStyle(() => ({
    opacity: interpolate(
      scrollY?.get() ?? 0,
      [(index - 1) * SNAP_HEIGHT, index * SNAP_HEIGHT, (index + 1) * SNAP_HEIGHT],
      [0.3, 1, 0.3],
      "clamp",
    ),
  }));
  return (
    <Animated.View style={fading}>
      <Card
        variant="full"
        dimensions={CARD}
        boardId={boardId}
        title={item.title}
        imageUrl={item.image_url}
        canvas={item.canvas}
        backgroundColor={item.canvas_color}
        likes={item.likes_count}
        isLiked={item.liked_by_user}
        products={item.board_products}
        productCount={item.board_products_count ?? 0}
        onPress={() => onPress(item)}
        onLikePress={setLiked}
      />
    </Animated.View>
  );
});
