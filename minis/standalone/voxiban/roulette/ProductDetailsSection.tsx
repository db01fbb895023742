/*
 * Stacks the title, the stars and the price of a product, with no state of its own. An empty title
 * gives way to a fixed text, so the line never collapses.
 */
import { Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import { StarRating } from "./StarRating";

interface Props {
  title: string;
  /** As it is shown. */
  price: string;
  /**
   * Null, undefined and 0 go straight on to StarRating, which then draws nothing, not even the
   * review count.
   */
  rating?: number | null;
  reviewCount?: number | null;
}

export const ProductDetailsSection = ({ title, price, rating, reviewCount }: Props) => (
  <View style={styles.section}>
    <Text
      fontSize={16}
      lineHeight={20}
      fontWeight="500"
      numberOfLines={1}
      maxFontSizeMultiplier={1.5}
      style={styles.text}
    >
      {title || "Product Name"}
    </Text>
    <StarRating rating={rating} reviewCount={reviewCount} />
    <Text fontSize={16} lineHeight={20} fontWeight="600" maxFontSizeMultiplier={1.5} style={styles.text}>
      {price}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  section: { marginLeft: 10, marginBottom: 8 },
  text: { color: "rgba(0, 0, 0, 0.7)" },
});
