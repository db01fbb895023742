/*
 * Shows products in two columns, each with its picture, price and a caption of store and title. An
 * empty list becomes a spinner or a sentence, depending on isLoading. Once there are products they
 * stay in view, and isLoadingMore adds a spinner below them.
 */
import { ProductCard, Spinner, Text, TouchableProduct } from "@app/minis-sdk";
import type { ComponentProps } from "react";
import { FlatList, StyleSheet, View } from "react-native";

type Product = ComponentProps<typeof ProductCard>["product"] & { reze?: { name?: string | null } | null };

interface Props {
  /**
   * A null is drawn as nothing and has its index for a key, but still counts when rows are formed:
   * a product, a null and a product make two rows of one.
   */
  products?: readonly (Product | null)[];
  isLoading: boolean;
  isLoadingMore: boolean;
  categoryLabel?: string;
  artistName?: string;
}

/** Two columns, which scroll with the content around them. */
export function ProductGrid({
  products = [],
  isLoading,
  isLoadingMore,
  categoryLabel = "",
  artistName = "",
}: Props) {
  // Loading is asked about only when the list is empty, so a reload doesn't hide products. With
  // the label "Music" and no artist name, the sentence reads "No music found for artist".
  if (!products.length) {
    return isLoading ? (
      <View style={styles.loading}>
        <Spinner light dark />
      </View>
    ) : (
      <Text color="text-fixed-light" textAlign="center" fontSize={16} lineHeight={22} style={styles.empty}>
        {`No ${categoryLabel.toLowerCase()} found for ${artistName || "artist"}`}
      </Text>
    );
  }
  return (
    <FlatList
      data={products}
      keyExtractor={(product, index) => product?.id ?? String(index)}
      renderItem={({ item }) => (item ? <Cell product={item} /> : null)}
      numColumns={2}
      scrollEnabled={false}
      showsVerticalScrollIndicator={false}
      initialNumToRender={4}
      maxToRenderPerBatch={10}
      windowSize={5}
      columnWrapperStyle={styles.row}
      style={styles.list}
      ListFooterComponent={
        isLoadingMore ? (
          <View style={styles.loadingMore}>
            <Spinner light dark />
          </View>
        ) : undefined
      }
    />
  );
}

/**
 * The inner card isn't touchable, so that the TouchableProduct around it takes the press for
 * picture and caption alike. A missing store name leaves an empty text, which keeps the title
 * second.
 */
const Cell = ({ product }: { product: Product }) => (
  <View style={styles.cell}>
    <TouchableProduct product={product}>
      <View style={styles.square}>
        <View style={styles.card}>
          <ProductCard product={product} variant="priceOverlay" touchable={false} />
        </View>
      </View>
      <View style={styles.caption}>
        {[product.reze?.name, product.title].map((line, index) => (
          <Text key={index ? "title" : "store"} variant="caption" color="text-fixed-light" numberOfLines={1}>
            {line ?? ""}
          </Text>
        ))}
      </View>
    </TouchableProduct>
  </View>
);

/**
 * The list's margin of -6 cancels the cells' outer padding. In 331 points the list is 343 wide,
 * each cell 171.5 and each picture 159.5, with 12 between them and the outer edges flush. The card
 * reaches 2 points past its square, which clips its rim.
 */
const styles = StyleSheet.create({
  loading: { alignItems: "center", padding: 40 },
  loadingMore: { alignItems: "center", padding: 32 },
  empty: { paddingHorizontal: 20, paddingVertical: 40 },
  list: { marginHorizontal: -6 },
  row: { justifyContent: "space-between" },
  cell: { width: "50%", padding: 6 },
  square: { aspectRatio: 1, borderRadius: 16, overflow: "hidden", backgroundColor: "#FFFFFF" },
  card: { position: "absolute", top: -2, right: -2, bottom: -2, left: -2 },
  caption: { marginTop: 4, paddingHorizontal: 4 },
});
