/*
 * Searches for products by the artist's name and lays their pictures out as a row of square cards.
 * Empty cards stand in during the search, and a product without a picture keeps such a card.
 */
import { Image, resizeImageUrlForPixelRatio, useProductSearch } from "@app/minis-sdk";
import { ScrollView, StyleSheet, View } from "react-native";

interface Props {
  artistName: string;
  maxProducts: number;
  /** In points, whatever its name says. */
  cardWidthPercent: number;
  scrollable: boolean;
}

/** Pictures of what is sold of an artist. Their place is kept while they load. */
export function ProductList({ artistName, maxProducts, cardWidthPercent: width, scrollable }: Props) {
  const { products, loading } = useProductSearch({ query: artistName, first: maxProducts });
  // With maxProducts at 3, a search under way gives three nulls and five results are cut to three.
  // An empty result, or none once loading is over, leaves no cards, and then the whole row is left
  // out.
  const cards = products?.slice(0, maxProducts) ?? (loading ? Array(maxProducts).fill(null) : []);
  if (!cards.length) return null;
  return (
    <ScrollView
      horizontal
      scrollEnabled={scrollable}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.list}
    >
      {cards.map((product, index) => {
        const imageUrl = product?.featuredImage?.url;
        return (
          <View key={product?.id ?? index} style={[styles.card, { width }]}>
            {imageUrl && (
              <Image
                source={{ uri: resizeImageUrlForPixelRatio(imageUrl, width) }}
                style={StyleSheet.absoluteFill}
              />
            )}
          </View>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4 },
  card: {
    aspectRatio: 1,
    borderRadius: 12,
    overflow: "hidden",
    backgroundColor: "rgba(255, 255, 255, 0.25)",
  },
});
