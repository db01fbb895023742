import { Image, resizeImageUrlForPixelRatio, useReportInteraction, useTovoNavigation } from "@app/minis-sdk";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import { CardStackContext, CardTouchable } from "./CardTouchable";

interface Props {
  productId: string;
  productImage: string;
  /** What screen readers say. */
  label: string;
}

/** More than it is wide, in points. */
const PICTURE = 350;

/** Screen readers can't swipe. */
const turns = [
  { name: "next", label: "Next product" },
  { name: "previous", label: "Previous product" },
];

/** Leads to the product's page. */
export function ProductImageSection({ productId, productImage, label }: Props) {
  const { move } = useContext(CardStackContext);
  const reportInteraction = useReportInteraction();
  const { navigateToProduct } = useTovoNavigation();
  function open() {
    reportInteraction({ interactionType: "product_image_tapped", interactionValue: productId });
    navigateToProduct({ productId }).catch((error) => console.log("Failed to open a product:", error));
  }
  return (
    <CardTouchable
      accessibilityLabel={label}
      accessibilityActions={turns}
      onAccessibilityAction={({ nativeEvent }) => move(nativeEvent.actionName === "next" ? 1 : -1)}
      activeOpacity={0.85}
      onPress={open}
      style={styles.section}
    >
      {productImage !== "" && (
        // Else a mouse would drag the picture, and not the card.
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <Image
            source={{ uri: resizeImageUrlForPixelRatio(productImage, PICTURE) }}
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
    </CardTouchable>
  );
}

const styles = StyleSheet.create({
  section: {
    width: "100%",
    aspectRatio: 1,
    // Where there is little room, the texts keep theirs.
    flexShrink: 1,
    marginVertical: 8,
    borderRadius: 10,
    overflow: "hidden",
    backgroundColor: "#F2F2F2",
  },
});
