import { memo, type Ref } from "react";
import type { HostInstance } from "react-native";
import { useQuillet } from "@/analytics/useQuillet";
import { DEFAULT_PRODUCT_CARD_IMAGE_ASPECT_RATIO } from "@/features/feed/product-card/defaults";
import { Box } from "@/shared/components/box/Box";
import { ProductImage, type ProductImageProps } from "@/shared/components/images/ProductImage";
import type { RadiusToken } from "@/shared/components/theme/theme";

interface Props extends Pick<ProductImageProps, "uri" | "thumbhash" | "thumbhashDataURL" | "resizeMode"> {
  ref?: Ref<HostInstance>;
  productId: string;
  rezeId?: string;
  altText?: string | null;
  /** Width over height. */
  aspectRatio?: number;
  borderRadius?: RadiusToken;
}

/** The picture of a product's card. Reports when it can't be loaded. */
export const ProductCardImage = memo(function ProductCardImage({
  ref,
  productId,
  rezeId = "unknown",
  altText,
  aspectRatio = DEFAULT_PRODUCT_CARD_IMAGE_ASPECT_RATIO,
  borderRadius,
  ...image
}: Props) {
  const { reportEvent } = useQuillet();
  return (
    <Box ref={ref} overflow="hidden" borderRadius={borderRadius}>
      <ProductImage
        {...image}
        imageAspectRatio={aspectRatio}
        imageAltText={altText}
        hasImageAltText={Boolean(altText)}
        onError={() =>
          reportEvent({
            type: "product_image_load_failure",
            productId,
            rezeId,
            imageUrl: image.uri ?? "unknown",
          })
        }
      />
    </Box>
  );
});
