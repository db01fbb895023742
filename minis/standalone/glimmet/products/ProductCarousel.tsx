import {
  hideFromAccessibility,
  Icon,
  Image,
  optimizeImageUrl,
  Shelf,
  snapping,
  snapTarget,
  Text,
  Touchable,
  useMinisDimensions,
} from "@app/minis-sdk";
import { useCallback, useState } from "react";
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from "react-native";
import { MAX_WIDTH } from "../look";
import { CustomProductCard } from "./CustomProductCard";
import type { FoundProduct } from "./useFoundProducts";

const GAP = 8;
/** Of a card's margins. */
const CARD_MARGINS = 16;
const VIEW_ALL_HEIGHT = 315;

/** How wide a page is, and the row around it. */
export function usePageSize() {
  const { width, height } = useMinisDimensions();
  const room = Math.min(width, MAX_WIDTH);
  const pageWidth = (room - 92) * 0.95;
  return {
    pageWidth,
    margin: (room - CARD_MARGINS - pageWidth) / 2,
    viewAllHeight: VIEW_ALL_HEIGHT * Math.min(Math.max(height / 800, 1), 1.2),
  };
}

interface Props {
  products: FoundProduct[];
  categoryLabel: string;
  /** What the products were found with. */
  query: string;
  onViewAll: () => void;
}

/** A page for each product, and one that leads to more of them. */
export function ProductCarousel({ products, categoryLabel, query, onViewAll }: Props) {
  const { pageWidth, margin, viewAllHeight } = usePageSize();
  const [page, setPage] = useState(0);
  const interval = pageWidth + GAP;
  const turn = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setPage(Math.round(nativeEvent.contentOffset.x / interval));

  const renderItem = useCallback(
    ({ item }: { item: FoundProduct }) => (
      <View style={[{ width: pageWidth }, snapTarget]}>
        <CustomProductCard product={item} categoryLabel={categoryLabel} width={pageWidth} />
      </View>
    ),
    [pageWidth, categoryLabel],
  );

  return (
    <View style={styles.carousel}>
      <Shelf
        data={products}
        keyExtractor={({ id }) => id}
        renderItem={renderItem}
        initialNumToRender={2}
        windowSize={3}
        spaceBetweenItems={GAP}
        contentContainerStyle={{ paddingHorizontal: margin }}
        onScroll={turn}
        scrollEventThrottle={32}
        ShelfFooterComponent={
          <View style={[{ width: pageWidth }, snapTarget]}>
            <ViewAllCard height={viewAllHeight} {...{ products, query, onViewAll }} />
          </View>
        }
        {...snapping({ interval, margin })}
      />
      <View style={styles.dots} {...hideFromAccessibility(true)}>
        {[...products, undefined].map((_, index) => (
          <View key={index} style={[styles.dot, index === page && styles.current]} />
        ))}
      </View>
    </View>
  );
}

/** In pixels. */
const SMALL_IMAGE = 300;

const ViewAllCard = ({
  height,
  products,
  query,
  onViewAll,
}: Omit<Props, "categoryLabel"> & { height: number }) => (
  <Touchable
    accessibilityLabel={`View all for ${query}`}
    onPress={onViewAll}
    style={[styles.viewAll, { height }]}
  >
    <View style={styles.pictures}>
      {products.slice(0, 4).map(({ id, featuredImage }) => (
        <View key={id} style={styles.picture}>
          <Image
            source={{ uri: optimizeImageUrl(featuredImage?.url, SMALL_IMAGE) }}
            style={StyleSheet.absoluteFill}
          />
        </View>
      ))}
    </View>
    <View style={styles.information}>
      <Text numberOfLines={1} fontSize={18} lineHeight={24} fontWeight="bold" style={styles.title}>
        View all
      </Text>
      <Text numberOfLines={1} fontSize={14} lineHeight={20} style={styles.subtitle}>
        {query}
      </Text>
    </View>
    <View style={styles.action}>
      <Icon name="arrow-right" size="s" color="text-fixed-dark" />
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  carousel: { gap: 8 },
  dots: {
    alignSelf: "center",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 6,
    width: "60%",
    height: 16,
    marginBottom: 5,
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: "#DDDDDD" },
  current: { width: 8, height: 8, borderRadius: 4, backgroundColor: "#333333" },
  viewAll: {
    borderRadius: 12,
    overflow: "hidden",
    backgroundColor: "#FFFFFF",
    borderWidth: 1,
    borderColor: "#EEEEEE",
  },
  pictures: { flex: 1, flexDirection: "row", flexWrap: "wrap", backgroundColor: "#F5F5F5" },
  picture: { width: "50%", height: "50%" },
  information: { minHeight: "28%", justifyContent: "center", paddingLeft: 16, paddingRight: 15 + 38 + 8 },
  title: { color: "#333333" },
  subtitle: { color: "#666666" },
  action: {
    position: "absolute",
    right: 15,
    bottom: 25,
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#F2F2F2",
  },
});
