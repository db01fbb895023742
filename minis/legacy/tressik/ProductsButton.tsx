import { Image, type ShownProduct, Touchable } from "@app/minis-legacy-sdk";
import { StyleSheet, View } from "react-native";
import { SkeletonLoader } from "./SkeletonLoader";

interface Props {
  products: readonly ShownProduct[];
  onPress: () => void;
}

const SIZE = 64;
const RADIUS = 16;
/** So far each picture lies under the one before. */
const OVERLAP = 36;
const MAX_PICTURES = 3;

/** The first products of a photo, as a stack of pictures. */
export function ProductsButton({ products, onPress }: Props) {
  if (!products.length) return null;
  return (
    <Touchable accessibilityRole="button" accessibilityLabel="Products" onPress={onPress} style={styles.row}>
      {products.slice(0, MAX_PICTURES).map(({ id, defaultVariant }, index) => (
        <View key={id} style={[styles.picture, { marginLeft: index && -OVERLAP, zIndex: -index }]}>
          <Image
            source={{ uri: defaultVariant?.image?.url }}
            resizeMode="contain"
            style={[StyleSheet.absoluteFill, { borderRadius: RADIUS }]}
          />
        </View>
      ))}
    </Touchable>
  );
}

export const MockProductButton = () => <SkeletonLoader width={SIZE} height={SIZE} borderRadius={RADIUS} />;

const styles = StyleSheet.create({
  row: { flexDirection: "row", zIndex: 0 },
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: RADIUS,
    backgroundColor: "white",
    boxShadow: "4px 0 11px rgba(0, 0, 0, 0.15)",
  },
});
