import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { Text } from "@/shared/components/text/Text";
import type { RelatedProductFragment } from "@/shop/minis/entry-points/entryPoints.generated";
import { ProductPriceLine } from "@/shop/product/ProductPriceLine";
import { CARD_WIDTH } from "./cardSize";

const IMAGE_SIZE = 40;

/** What the video above shows. */
export function ProductDetails({ product }: { product: RelatedProductFragment }) {
  const { title, price, originalPrice, images } = product;
  const [image] = images ?? [];
  return (
    <Box width={CARD_WIDTH} marginTop="space-12" flexDirection="row" alignItems="center" gap="space-8">
      <FastImageBox
        source={{ uri: resizeImageForPixelRatio(image, IMAGE_SIZE) ?? undefined }}
        thumbhash={image?.thumbhash}
        width={IMAGE_SIZE}
        height={IMAGE_SIZE}
        borderRadius="radius-4"
        backgroundColor="bg-fill-placeholder"
      />
      <Box flexShrink={1}>
        <Text variant="captionMedium" fontSize={12} fontWeight="500" lineHeight={16} numberOfLines={1}>
          {title}
        </Text>
        {price && (
          <ProductPriceLine price={price} originalPrice={originalPrice} textVariant="captionMedium" />
        )}
      </Box>
    </Box>
  );
}
