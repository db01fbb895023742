import { formatMoney, Image, optimizeImageUrl, Text } from "@app/minis-sdk";
import { StyleSheet, View } from "react-native";
import Animated, { type SharedValue, useAnimatedStyle } from "react-native-reanimated";
import type { FoundProduct } from "../products/useFoundProducts";
import type { ProductPlace } from "./cards";
import { CARD } from "./constants";

interface Props {
  place: ProductPlace;
  product?: FoundProduct;
  zoomEffect: SharedValue<number>;
  opacity?: SharedValue<number>;
}

/** In pixels. */
const IMAGE_WIDTH = 400;

/** A product that floats in the deck. */
export function ProductPlaceCard({ place, product, zoomEffect, opacity }: Props) {
  const look = useAnimatedStyle(() => ({
    opacity: opacity ? opacity.value : 1,
    // The frame shrinks while the whole card grows.
    transform: [{ scale: (0.95 + zoomEffect.value * 0.05) * (1 + (1 - zoomEffect.value) * 0.3) }],
  }));
  const imageUrl = optimizeImageUrl(product?.featuredImage?.url, IMAGE_WIDTH);
  return (
    <Animated.View style={[styles.card, look]}>
      <View style={[styles.image, { backgroundColor: place.color }]}>
        {imageUrl && <Image source={{ uri: imageUrl }} style={StyleSheet.absoluteFill} />}
      </View>
      {product && (
        <View style={styles.texts}>
          <Text numberOfLines={1} maxFontSizeMultiplier={1} fontSize={24} lineHeight={30} fontWeight="700">
            {product.title}
          </Text>
          <Text numberOfLines={1} maxFontSizeMultiplier={1} fontSize={21} lineHeight={28}>
            {formatMoney(product.price?.amount, product.price?.currencyCode)}
          </Text>
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CARD.width,
    height: CARD.height,
    borderRadius: CARD.cornerRadius,
    overflow: "hidden",
    backgroundColor: "#FFFFFF",
  },
  image: { height: CARD.imageHeight },
  texts: { flex: 1, justifyContent: "center", paddingHorizontal: 24 },
});
