import type { ReadonlySignal } from "@preact/signals-react";
import { memo, useState } from "react";
import { StyleSheet, useWindowDimensions } from "react-native";
import { GestureDetector, type PanGesture } from "react-native-gesture-handler";
import { useAnimatedStyle, withTiming } from "react-native-reanimated";
import { useActions } from "@/core/state/hooks";
import { ProductActionsProvider } from "@/features/feed/actions/ProductActionsProvider";
import { ProductCard } from "@/features/feed/product-card/ProductCard";
import type { ProductModel } from "@/features/feed/types";
import { Box } from "@/shared/components/box/Box";
import { ReanimatedBox } from "@/shared/components/box/ReanimatedBox";
import { clipped } from "@/shared/components/layout/clipped";
import { useProductAds } from "../results/useProductAds";
import type { PoolEntry } from "./cardPool";
import { CARD_HEIGHT, CARD_WIDTH, type Point, STEP_X, STEP_Y } from "./geometry";
import { useProductCanvasContext } from "./ProductCanvasContext";
import type { Offsets } from "./useCenterCell";
import { useRecyclerVirtualization } from "./useRecyclerVirtualization";

interface Props extends Offsets {
  panGesture: PanGesture;
  /** A touch on a canvas that moves only stops it. */
  isMoving: ReadonlySignal<boolean>;
  onProductSelect: (selected: { item: ProductModel }) => void;
}

/** The products around the middle of the screen, moved as one. */
export function ProductCanvas({ offsetX, offsetY, panGesture, isMoving, onProductSelect }: Props) {
  const { grid } = useProductCanvasContext();
  const { pool } = useRecyclerVirtualization({ grid, offsetX, offsetY });
  const ads = useProductAds();
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: offsetX.get() }, { translateY: offsetY.get() }],
  }));
  const { width, height } = useWindowDimensions();
  const { send } = useActions(() => ({
    /** For keyboards, which reach the cards around the screen too. */
    bringIntoView({ x, y }: Point) {
      const isInView =
        Math.abs(offsetX.get() + STEP_X * x) < width / 2 && Math.abs(offsetY.get() + STEP_Y * y) < height / 2;
      if (isInView) return;
      offsetX.set(withTiming(-STEP_X * x));
      offsetY.set(withTiming(-STEP_Y * y));
    },
  }));
  return (
    <ProductActionsProvider goToProductPage={onProductSelect} {...ads}>
      <GestureDetector gesture={panGesture}>
        <Box testID="product-canvas" flex={1} collapsable={false} style={styles.view}>
          <ReanimatedBox
            position="absolute"
            left="50%"
            top="50%"
            pointerEvents={isMoving.value ? "none" : "box-none"}
            style={moved}
          >
            {pool.value.map((entry) => (
              <CanvasCard key={entry.poolIndex} entry={entry} onFocus={send.bringIntoView} />
            ))}
          </ReanimatedBox>
        </Box>
      </GestureDetector>
    </ProductActionsProvider>
  );
}

const styles = StyleSheet.create({
  view: { overflow: clipped },
});

interface CardProps {
  entry: PoolEntry;
  onFocus: (cell: Point) => void;
}

// Entries that come from the UI thread are copies.
const isSameEntry = (a: PoolEntry, b: PoolEntry) =>
  a.isVisible === b.isVisible && a.gridX === b.gridX && a.gridY === b.gridY && a.productId === b.productId;

const CanvasCard = memo(
  function CanvasCard({ entry, onFocus }: CardProps) {
    // While it is free it waits with its last product.
    const [shown, setShown] = useState(entry);
    if (entry.isVisible && !isSameEntry(entry, shown)) setShown(entry);
    const { gridX = 0, gridY = 0, productId = "" } = shown;
    const product = useProductCanvasContext().products.value.get(productId);
    if (!product) return null;
    return (
      <Box
        position="absolute"
        width={CARD_WIDTH}
        height={CARD_HEIGHT}
        left={STEP_X * gridX - CARD_WIDTH / 2}
        top={STEP_Y * gridY - CARD_HEIGHT / 2}
        style={{ display: entry.isVisible ? "flex" : "none" }}
        onFocus={() => onFocus({ x: gridX, y: gridY })}
      >
        <ProductCard
          product={product}
          trackingId={`canvas ${productId}`}
          imageAspectRatio={CARD_WIDTH / CARD_HEIGHT}
        />
      </Box>
    );
  },
  (before, next) => isSameEntry(before.entry, next.entry),
);
