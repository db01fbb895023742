import {
  Image,
  resizeImageUrlForPixelRatio,
  Touchable,
  useReportInteraction,
  useTovoNavigation,
} from "@app/minis-sdk";
import { StyleSheet } from "react-native";

interface Props {
  productId: string;
  productImage: string;
  /** What screen readers say. */
  label: string;
  /** They can't swipe. */
  onTurn: (step: 1 | -1) => void;
}

/** More than it is wide, in points. */
const PICTURE = 350;

const turns = [
  { name: "next", label: "Next product" },
  { name: "previous", label: "Previous product" },
];

/** Leads to the product's page. */
export function ProductImageSection({ productId, productImage, label, onTurn }: Props) {
  const reportInteraction = useReportInteraction();
  const { navigateToProduct } = useTovoNavigation();
  function open() {
    reportInteraction({ interactionType: "product_image_tapped", interactionValue: productId });
    navigateToProduct({ productId }).catch((error) => console.log("Failed to open a product:", error));
  }
  return (
    <Touchable
      accessibilityLabel={label}
      accessibilityActions={turns}
      onAccessibilityAction={({ nativeEvent }) => onTurn(nativeEvent.actionName === "next" ? 1 : -1)}
      activeOpacity={0.85}
      onPress={open}
      style={styles.section}
    >
      {productImage !== "" && (
        <Image
          source={{ uri: resizeImageUrlForPixelRatio(productImage, PICTURE) }}
          style={StyleSheet.absoluteFill}
        />
      )}
    </Touchable>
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
