import {
  Image,
  resizeImageUrlForPixelRatio,
  Touchable,
  type useFavoritedProducts,
  useMinisDimensions,
} from "@app/minis-legacy-sdk";
import { memo } from "react";
import { StyleSheet, View } from "react-native";

const COLUMNS = 3;
/** Of a cell, as a share of the row's. */
const CELL_WIDTH = 0.325;

type Product = NonNullable<ReturnType<typeof useFavoritedProducts>["products"]>[number];

export interface PickedProduct {
  id: string;
  rezeId: string;
  imageUrl: string;
  title: string | undefined;
}

/** Without products that have no picture to show on a board. */
export function rowsOf(products: readonly Product[]): PickedProduct[][] {
  const picked = products.flatMap(({ id, title, reze, featuredImage, defaultVariant }) => {
    const imageUrl = featuredImage?.url ?? defaultVariant?.image?.url;
    return reze && imageUrl ? [{ id, rezeId: reze.id, imageUrl, title: title ?? undefined }] : [];
  });
  return Array.from({ length: Math.ceil(picked.length / COLUMNS) }, (_, row) =>
    picked.slice(row * COLUMNS, (row + 1) * COLUMNS),
  );
}

interface Props {
  products: PickedProduct[];
  onPress: (product: PickedProduct) => void;
}

export const ProductRow = memo(function ProductRow({ products, onPress }: Props) {
  const { width } = useMinisDimensions();
  return (
    <View style={styles.row}>
      {products.map((product) => (
        <Touchable
          key={product.id}
          accessibilityLabel={product.title}
          onPress={() => onPress(product)}
          style={styles.cell}
        >
          <Image
            source={{ uri: resizeImageUrlForPixelRatio(product.imageUrl, CELL_WIDTH * width) }}
            resizeMode="cover"
            style={styles.picture}
          />
        </Touchable>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", gap: 4, marginBottom: 4 },
  cell: { width: `${100 * CELL_WIDTH}%`, aspectRatio: 1, backgroundColor: "#f5f5f5" },
  picture: { flex: 1 },
});
