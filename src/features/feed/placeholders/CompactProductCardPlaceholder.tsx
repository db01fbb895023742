import { THUMBNAIL_PRODUCT_DIMENSIONS } from "@/features/feed/legacy/productDimensions";
import { Box } from "@/shared/components/box/Box";
import { PlaceholderBox, type PlaceholderBoxProps } from "@/shared/components/placeholder/PlaceholderBox";

/** Stands for a small product card, with a thumbnail's height unless told another. */
export const CompactProductCardPlaceholder = ({ height, aspectRatio = 1, ...props }: PlaceholderBoxProps) => (
  <Box testID="PRODUCT_CARD_PLACEHOLDER">
    <PlaceholderBox
      testID="PRODUCT_IMAGE_PLACEHOLDER"
      height={height || THUMBNAIL_PRODUCT_DIMENSIONS.height}
      aspectRatio={aspectRatio}
      borderRadius="radius-20"
      {...props}
    />
  </Box>
);
