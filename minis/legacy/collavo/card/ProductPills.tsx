/*
 * Draws a small stack of up to three tilted cards for the products of a board. Only the front card
 * carries a picture; the ones behind are blank, so a single image is loaded per stack. The whole
 * stack is one element to screen readers, and its label gives the full productCount, not the
 * number of cards drawn.
 */
import { Image, resizeImageUrlForPixelRatio } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";
import type { BoardProduct } from "../board";

const SIZE = 32;
const MOST = 3;
/** From one to the next. */
const SHIFT = 7;
/** In points. The picture is tiny, and so is the file. */
const PICTURE_WIDTH = 8;

interface Props {
  products: readonly BoardProduct[];
  productCount: number;
}

/** The board's first product, with others peeking out behind it. */
export function ProductPills({ products, productCount }: Props) {
  // Both the list and the count set a limit: five products with a count of 2 give two cards, and a
  // count of 9 with three products gives three.
  const shown = products.slice(0, Math.min(productCount, MOST));
  if (!shown.length) return null;
  // Cards behind move left by SHIFT each, so the row makes room in front: three cards sit at 0, -7
  // and -14, and the margin is 14. Shifting before rotating keeps the steps level whatever the
  // tilt.
  return (
    <View
      style={[styles.row, { marginLeft: SHIFT * (shown.length - 1) }]}
      accessible
      accessibilityLabel={productCount === 1 ? "1 product" : `${productCount} products`}
    >
      {shown.map(({ product_gid, image_url }, index) => (
        <View
          key={product_gid}
          style={[
            styles.pill,
            {
              zIndex: productCount - index,
              transform: [
                { translateX: -SHIFT * index },
                { translateY: index ? 0 : 0.5 },
                { rotate: `${index ? -(index + 3) : 4}deg` },
              ],
            },
          ]}
        >
          {index === 0 && image_url && (
            <Image
              source={{ uri: resizeImageUrlForPixelRatio(image_url, PICTURE_WIDTH) }}
              resizeMode="cover"
              style={styles.picture}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: SIZE, width: SIZE, boxShadow: "0px 2px 8px rgba(0, 0, 0, 0.15)" },
  pill: {
    position: "absolute",
    left: 0,
    width: SIZE,
    height: SIZE,
    padding: 2,
    borderRadius: 8,
    borderWidth: 0.5,
    borderColor: "rgba(0, 0, 0, 0.15)",
    backgroundColor: "#ffffff",
    boxShadow: "0px 1px 3px rgba(0, 0, 0, 0.2)",
  },
  picture: { flex: 1, borderRadius: 6 },
});
