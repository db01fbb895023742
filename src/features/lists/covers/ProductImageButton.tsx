import { type ReactNode, useMemo } from "react";
import { withDelay, withTiming } from "react-native-reanimated";
import { INCOMING_EASING } from "@/core/theme/motion";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";
import {
  CARD_HEIGHT,
  type CoverImageSize,
  generateImagePositionsFromLayout,
  IMAGE_ENTRY_STAGGER_DELAY,
  type LayoutPoint,
  PRODUCT_LIST_BUTTON_IMAGE_LAYOUT,
  PRODUCT_LIST_BUTTON_IMAGE_SHELF_LAYOUT,
} from "./coverLayouts";
import { ProductListItemImage } from "./ProductListItemImage";

interface Props {
  /** Addresses. Those that the layout has no place for stay away. */
  images: readonly string[];
  imageSize: CoverImageSize;
  width?: BoxProps["width"];
  height?: number;
  /** The children stand below each other. */
  vertical?: boolean;
  borderStyle?: "solid" | "dashed";
  borderColor?: ColorToken;
  layout?: readonly LayoutPoint[];
  accessibilityLabel?: string;
  children?: ReactNode;
  onPress: () => void;
}

/** A card to press, with pictures of products along its lower edge. */
export function ProductImageButton({
  images,
  imageSize,
  width,
  height = CARD_HEIGHT,
  vertical = false,
  borderStyle = "solid",
  borderColor = "border-tertiary",
  layout = imageSize === "s" ? PRODUCT_LIST_BUTTON_IMAGE_LAYOUT : PRODUCT_LIST_BUTTON_IMAGE_SHELF_LAYOUT,
  accessibilityLabel,
  children,
  onPress,
}: Props) {
  const positions = useMemo(() => generateImagePositionsFromLayout(layout), [layout]);
  return (
    <Touchable
      testID="product-image-button"
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
    >
      <Box borderRadius="radius-12" borderWidth={1} borderColor={borderColor} style={{ borderStyle }}>
        <Box
          width={width}
          height={height}
          flexDirection={vertical ? "column" : "row"}
          alignItems="center"
          justifyContent="center"
          gap="space-2"
          paddingHorizontal="space-8"
          borderRadius="radius-12"
          backgroundColor="bg-fill-secondary"
          overflow="hidden"
        >
          {images.slice(0, positions.length).map((url, index) => (
            <ProductListItemImage
              key={url}
              url={url}
              position={positions[index]}
              size={imageSize}
              index={index}
              enteringAnimation={slideUp(index)}
              disableExitAnimation
            />
          ))}
          {children}
        </Box>
      </Box>
    </Touchable>
  );
}

/** From the lower edge of a full button. */
const slideUp = (index: number) => () => {
  "worklet";
  const timing = { duration: 400, easing: INCOMING_EASING };
  return {
    initialValues: { transform: [{ translateY: CARD_HEIGHT }] },
    animations: {
      transform: [{ translateY: withDelay(index * IMAGE_ENTRY_STAGGER_DELAY, withTiming(0, timing)) }],
    },
  };
};
