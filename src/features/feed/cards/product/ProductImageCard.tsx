import { StyleSheet } from "react-native";
import { TrackingPixel } from "@/analytics/impressions/TrackingPixel";
import type { ProductModel } from "@/features/feed/types";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { Touchable } from "@/shared/components/touchable/Touchable";

interface Props {
  product: ProductModel;
  /** The tile's place in its row. */
  index: number;
  trackingId: string;
  /** Of the tile, in points. */
  width: number;
  onProductPress: (pressed: { item: ProductModel; xPos: number; yPos: number }) => void;
  onProductImpression: (seen: { product: ProductModel; xPos: number }) => void;
}

/** A product as a picture alone, as high as its parent. */
export function ProductImageCard({
  product,
  index,
  trackingId,
  width,
  onProductPress,
  onProductImpression,
}: Props) {
  const image = product.images?.[0];
  return (
    <TrackingPixel
      id={trackingId}
      eventData={{ product, xPos: index }}
      onImpression={onProductImpression}
      style={styles.full}
    >
      <Touchable
        isListItem
        accessibilityRole="imagebutton"
        accessibilityLabel={image?.altText || product.title}
        onPress={() => onProductPress({ item: product, xPos: index, yPos: 0 })}
        style={styles.full}
      >
        <ProductImage
          uri={resizeImageForPixelRatio(image, width)}
          thumbhash={image?.thumbhash}
          style={styles.full}
        />
      </Touchable>
    </TrackingPixel>
  );
}

const styles = StyleSheet.create({ full: { height: "100%" } });
