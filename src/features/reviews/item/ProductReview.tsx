import { ReviewStars } from "@/features/feed/cards/product/ReviewStars";
import { Box } from "@/shared/components/box/Box";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { Text } from "@/shared/components/text/Text";

interface Props {
  title?: string | null;
  body?: string | null;
  /** Of the product. */
  image?: ImageRecord | null;
  rating: number;
  /** Who wrote it, and when. */
  reviewedByLabel: string;
  /** Colour values, for a ground of its own. */
  regularColor?: string;
  subduedColor?: string;
}

const IMAGE_SIZE = 80;

/** A review in a few lines. */
export function ProductReview({
  title,
  body,
  image,
  rating,
  reviewedByLabel,
  regularColor,
  subduedColor,
}: Props) {
  const lines = [
    { name: "title", text: title },
    { name: "body", text: body },
  ];
  return (
    <Box flexDirection="row" flex={1}>
      {image && (
        <Box width={IMAGE_SIZE} alignSelf="center" marginRight="space-16">
          <ProductImage
            uri={resizeImageForPixelRatio(image, IMAGE_SIZE)}
            imageAspectRatio={1}
            borderRadius="radius-8"
          />
        </Box>
      )}
      <Box flex={1}>
        {lines.map(
          ({ name, text }) =>
            !!text && (
              <Text
                key={name}
                variant="bodySmall"
                numberOfLines={2}
                marginBottom="space-8"
                style={regularColor ? { color: regularColor } : undefined}
              >
                {text}
              </Text>
            ),
        )}
        <ReviewStars rating={rating} fillColor={regularColor} />
        <Box flexGrow={1} justifyContent="flex-end" paddingTop="space-8">
          <Text
            variant="caption"
            color="text-tertiary"
            numberOfLines={1}
            style={subduedColor ? { color: subduedColor } : undefined}
          >
            {reviewedByLabel}
          </Text>
        </Box>
      </Box>
    </Box>
  );
}
