import {
  Icon,
  Image,
  resizeImageUrlForPixelRatio,
  Text,
  TouchableProduct,
  useReportInteraction,
} from "@app/minis-sdk";
import { memo } from "react";
import { StyleSheet, View } from "react-native";
import { productTag } from "../analysis/skinTypeTag";
import { priceTextsOf } from "./prices";
import type { FoundProduct } from "./useFoundProducts";

interface Props {
  product: FoundProduct;
  /** Lies on the picture. */
  categoryLabel?: string;
  /** Of the picture, in points. */
  width: number;
}

/** A product that opens in the app. It is as wide as its parent. */
export const CustomProductCard = memo(({ product, categoryLabel, width }: Props) => {
  const reportInteraction = useReportInteraction();
  const store = product.reze?.name || product.vendor;
  const { price, before } = priceTextsOf(product);
  const imageUrl = product.featuredImage?.url || product.variants?.[0]?.image?.url;
  return (
    <TouchableProduct
      product={product}
      accessibilityLabel={[product.title, store, price].filter(Boolean).join(", ")}
      onPress={() =>
        reportInteraction({
          interactionType: "product_card_tapped",
          interactionValue: productTag(product.title ?? "", categoryLabel),
        })
      }
    >
      <View style={styles.image}>
        {imageUrl ? (
          <Image
            source={{ uri: resizeImageUrlForPixelRatio(imageUrl, width) }}
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <Icon name="no-image" size="l" color="text-tertiary" />
        )}
        {categoryLabel && (
          <View style={styles.category}>
            <Text
              maxFontSizeMultiplier={1.5}
              fontSize={12}
              lineHeight={16}
              fontWeight="600"
              color="text-fixed-light"
            >
              {categoryLabel}
            </Text>
          </View>
        )}
      </View>
      {store ? (
        <Text numberOfLines={1} fontSize={12} lineHeight={16} style={styles.store}>
          {store}
        </Text>
      ) : null}
      <Text numberOfLines={1} fontSize={13} lineHeight={18} fontWeight="500" style={styles.black}>
        {product.title}
      </Text>
      {price && (
        <Text numberOfLines={1} fontSize={13} lineHeight={18} fontWeight="500" style={styles.black}>
          {before ? (
            <>
              <Text fontSize={14} fontWeight="600" style={styles.reduced}>
                {price}
              </Text>
              {"  "}
              <Text fontSize={12} fontWeight="400" textDecorationLine="line-through" style={styles.before}>
                {before}
              </Text>
            </>
          ) : (
            price
          )}
        </Text>
      )}
    </TouchableProduct>
  );
});

/** How high the texts below the picture are, at the usual text size. */
export const TEXTS_HEIGHT = 8 + 16 + 18 + 18;

const styles = StyleSheet.create({
  image: {
    aspectRatio: 1,
    alignItems: "center",
    justifyContent: "center",
    overflow: "hidden",
    borderRadius: 12,
    backgroundColor: "#F9F9F9",
  },
  category: {
    position: "absolute",
    top: 8,
    left: 8,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: "#000000",
  },
  store: { color: "#666666", marginTop: 8 },
  black: { color: "#000000" },
  reduced: { color: "#E53935" },
  before: { color: "#666666" },
});
