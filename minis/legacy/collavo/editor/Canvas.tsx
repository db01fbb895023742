/*
 * Lays out the products of the board on a surface as wide as the mini and lets fingers move them.
 * Committed places come from the outfit context, while a place that is just changing comes from
 * the gestures as held, which each Product reads for itself. Taps go to useCanvasControls, which
 * keeps track of the product in focus.
 */
import { Text, useMinisDimensions } from "@app/minis-legacy-sdk";
import { useMemo } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { GestureDetector } from "react-native-gesture-handler";
import { CANVAS_ASPECT_RATIO } from "../board";
import { useOutfitContext } from "../canvas/OutfitProvider";
import { centredTransform } from "../canvas/transforms";
import { Product } from "./Product";
import { useCanvasControls } from "./useCanvasControls";
import { useCanvasGestures } from "./useCanvasGestures";

/** The board as it will be, to be changed by hand. */
export function Canvas() {
  const { width } = useMinisDimensions();
  // The height follows from the width alone, so the board keeps its proportions on every screen.
  const height = width * CANVAS_ASPECT_RATIO;
  const { canvasItems, transforms, selectedColor, onTransformChange, isRemovingBackground } =
    useOutfitContext();
  const { focusedProduct, handleProductPress, handleBackgroundPress } = useCanvasControls();
  // Keeps the order of canvasItems, since the products below look up their place by index. An item
  // without a stored transform starts in the centre. The memo gives the gestures the same list
  // until items, places or width change.
  const placed = useMemo(
    () => canvasItems.map(({ id }) => ({ id, transform: transforms[id] ?? centredTransform(width) })),
    [canvasItems, transforms, width],
  );
  // The focused product is looked up in placed, so that it comes with its current transform;
  // without a focus it is undefined.
  const { held, gesture } = useCanvasGestures({
    placed,
    focused: placed.find(({ id }) => id === focusedProduct?.id),
    width,
    height,
    onTransformChange,
  });
  // The pressable background comes first among the children, so products lie above it and get
  // their touches first; a tap beside them reaches handleBackgroundPress.
  return (
    <GestureDetector gesture={gesture}>
      {/* It stands still: the fingers' places are told from it. */}
      <View
        testID="canvas"
        collapsable={false}
        style={[styles.canvas, { width, height, backgroundColor: selectedColor }]}
      >
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={handleBackgroundPress}
        />
        {!canvasItems.length && (
          <Text variant="bodyLarge" textAlign="center" style={styles.hint}>
            Your board is empty.{"\n"}Add the first product with the plus.
          </Text>
        )}
        {canvasItems.map((item, index) => (
          <Product
            key={item.id}
            item={item}
            transform={placed[index]?.transform ?? centredTransform(width)}
            held={held}
            isFocused={item.id === focusedProduct?.id}
            isBusy={isRemovingBackground(item)}
            onPress={handleProductPress}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  canvas: { justifyContent: "center", overflow: "hidden" },
  hint: { padding: 32, color: "#808080", pointerEvents: "none" },
});
