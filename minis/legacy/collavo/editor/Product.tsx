/*
 * Draws a product's picture at its place, with a touch area over it and a veil while it is busy.
 * The place comes from the transform prop, except while this product is held: then the shared
 * value wins, so a drag moves the picture without rendering.
 */
import { Image, Spinner } from "@app/minis-legacy-sdk";
import { memo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import Animated, { useAnimatedStyle } from "react-native-reanimated";
import { type CanvasItem, ITEM_WIDTH, type Transform } from "../board";
import { customTheme } from "../theme";
import { MIN_TOUCH_SIZE } from "./grip";
import type { Held } from "./useCanvasGestures";

interface Props {
  item: CanvasItem;
  transform: Transform;
  held: Held;
  isFocused: boolean;
  isBusy: boolean;
  /**
   * Takes the id, so Canvas can hand one function to all products; a closure for each would defeat
   * the memo.
   */
  onPress: (productId: string) => void;
}

/** One product on the canvas. */
export const Product = memo(function Product({ item, transform, held, isFocused, isBusy, onPress }: Props) {
  const { id, imageUrl, title = "Product" } = item;
  const place = useAnimatedStyle(() => {
    const moved = held.get();
    // Only the held product follows the fingers; the others keep their committed place.
    const { translateX, translateY, scale, rotation } = moved?.id === id ? moved.transform : transform;
    return { transform: [{ translateX }, { translateY }, { scale }, { rotate: `${rotation}rad` }] };
  });
  // Widens the touch area of products scaled down. Were ITEM_WIDTH 100, MIN_TOUCH_SIZE 40 and the
  // scale 0.25, the area would need 160 before scaling: (100 - 160) / 2 = -30 on each side. Large
  // products get 0, never an inset.
  const margin = Math.min(0, (ITEM_WIDTH - MIN_TOUCH_SIZE / transform.scale) / 2);
  // The border is divided by the scale for the same reason: at scale 0.5 it is 4 wide and shows as
  // 2.
  return (
    <Animated.View style={[styles.item, place]} pointerEvents="box-none">
      <Image testID={title} source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        aria-selected={isFocused}
        style={[
          styles.touchArea,
          { top: margin, left: margin, right: margin, bottom: margin },
          isFocused && { borderWidth: 2 / transform.scale },
        ]}
        onPress={() => onPress(id)}
      />
      {isBusy && (
        <View style={styles.veil} pointerEvents="none">
          <Spinner size="large" />
        </View>
      )}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  item: { position: "absolute", top: 0, left: 0, width: ITEM_WIDTH, height: ITEM_WIDTH },
  picture: { flex: 1 },
  touchArea: { position: "absolute", borderColor: customTheme.colors.primary },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "rgba(255, 255, 255, 0.5)",
  },
});
