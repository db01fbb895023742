import { useMemo } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { Box } from "@/shared/components/box/Box";
import type { RadiusToken } from "@/shared/components/theme/theme";
import type { FastImageProps } from "./FastImage";
import { FastImageWithCachedPreview, type ImagePreviewProps } from "./FastImageWithCachedPreview";

export interface ProductImageProps
  extends Pick<FastImageProps, "resizeMode" | "onError" | "onLoadEnd">,
    ImagePreviewProps {
  uri?: string | null;
  /** Width over height. */
  imageAspectRatio?: number;
  imageAltText?: string | null;
  /** Screen readers stop at the picture. */
  hasImageAltText?: boolean;
  disableSizeWarnings?: boolean;
  /** Default "radius-none". */
  borderRadius?: RadiusToken;
  style?: StyleProp<ViewStyle>;
}

const FILL = { position: "absolute", top: 0, right: 0, bottom: 0, left: 0 } as const;

/** A product's picture as wide as its parent, under a faint veil that sets a white picture off from the page. */
export function ProductImage({
  uri,
  imageAspectRatio,
  imageAltText,
  hasImageAltText = false,
  disableSizeWarnings,
  borderRadius = "radius-none",
  style,
  ...image
}: ProductImageProps) {
  const source = useMemo(() => (uri ? { uri } : undefined), [uri]);
  return (
    <Box
      testID="PRODUCT_IMAGE_WRAP"
      width="100%"
      aspectRatio={imageAspectRatio}
      borderRadius={borderRadius}
      overflow="hidden"
      backgroundColor="bg-fill-fixed-light"
      style={style}
    >
      <FastImageWithCachedPreview
        {...image}
        source={source}
        accessible={hasImageAltText}
        accessibilityRole="image"
        accessibilityLabel={imageAltText ?? undefined}
        disableLargeImageWarning={disableSizeWarnings}
        disableSmallImageWarning={disableSizeWarnings}
        style={FILL}
      />
      <Box
        testID="PRODUCT_IMAGE_OVERLAY"
        pointerEvents="none"
        borderRadius={borderRadius}
        backgroundColor="bg-overlay-inverse-04"
        style={FILL}
      />
    </Box>
  );
}
