/*
 * Lays the result pages side by side in a paging scroll view, with a row of dots to jump between
 * them. The scroll offset lives in the shared value `progress`, which moves the cards and dots
 * without rendering React. Only the rounded page number crosses over into state, where it marks
 * the selected dot for screen readers.
 */
import { Touchable, useMinisDimensions } from "@app/minis-legacy-sdk";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { Backdrop } from "../Backdrop";
import { productGid } from "../brand";
import { CarouselItem } from "./CarouselItem";
import type { CarouselItemData } from "./types";
import type { StoreProduct } from "./useStoreAssets";

interface Props {
  /** Empty while nobody knows what is sold out. */
  productsByIds: StoreProduct[];
  /**
   * Each item's `order` has to match its index, since a dot scrolls to `order * width` and
   * compares `order` with the page.
   */
  data: CarouselItemData[];
}

export function ProductCarousel({ productsByIds, data }: Props) {
  const { width, height } = useMinisDimensions();
  const row = useAnimatedRef<Animated.ScrollView>();
  const progress = useScrollOffset(row);
  const [page, setPage] = useState(0);
  useAnimatedReaction(
    () => Math.round(progress.value / width),
    (next, previous) => {
      // Crosses to the React thread when the nearest page changes, not on every scroll frame. At
      // width 400 an offset of 250 is 0.625 pages and rounds to page 1.
      if (next !== previous) scheduleOnRN(setPage, next);
    },
  );

  function isSoldOut({ productId }: CarouselItemData) {
    // An empty list means that the stock isn't known yet, so the product stays on offer. Without
    // this check each product would look sold out while loading.
    if (productId === undefined || !productsByIds.length) return false;
    const product = productsByIds.find(({ id }) => id === productGid(productId));
    // The store can have taken it away. Of some products nobody counts how many there are.
    return !product || (product.totalInventory ?? 1) <= 0;
  }

  return (
    <View style={StyleSheet.absoluteFill}>
      <Animated.ScrollView
        ref={row}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        bounces={false}
      >
        {data.map((item) => (
          <View key={item.order} style={{ width, height }}>
            {item.imgUrl && <Backdrop url={item.imgUrl} top={-0.15} height={1.26} />}
            <CarouselItem item={item} width={width} progress={progress} isSoldOut={isSoldOut(item)} />
          </View>
        ))}
      </Animated.ScrollView>
      <View style={styles.dots}>
        {data.map(({ order, question }) => (
          <Touchable
            key={order}
            accessibilityRole="button"
            accessibilityLabel={question.text.replace("\n", " ")}
            aria-selected={order === page}
            hitSlop={12}
            onPress={() => row.current?.scrollTo({ x: order * width })}
          >
            <Dot {...{ order, progress, width }} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

interface DotProps {
  order: CarouselItemData["order"];
  progress: SharedValue<number>;
  width: number;
}

function Dot({ order, progress, width }: DotProps) {
  const look = useAnimatedStyle(() => {
    // 1 on the dot's own page, falling to 0 a whole page away or further. At width 400 and offset
    // 300 the dot of page 1 has 0.75, which makes it 35 wide with an opacity of 0.825.
    const near = 1 - Math.min(1, Math.abs(progress.value / width - order));
    return { width: interpolate(near, [0, 1], [20, 40]), opacity: interpolate(near, [0, 1], [0.3, 1]) };
  });
  return <Animated.View style={[styles.dot, look]} />;
}

const styles = StyleSheet.create({
  dots: {
    position: "absolute",
    left: 0,
    right: 0,
    bottom: 24,
    flexDirection: "row",
    justifyContent: "center",
    pointerEvents: "box-none",
  },
  dot: { height: 20, marginHorizontal: 5, borderRadius: 20, backgroundColor: "#FFFFFF" },
});
