import { t } from "@/core/i18n/translator";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { resizeImageForPixelRatio } from "@/shared/components/images/imageUrls";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";

interface Props {
  /** One of each product. */
  images: readonly ImageRecord[];
}

const DIAMETER = 24;

/** Stands in the search input while the results resemble some products. */
export const SimilarToPlaceholder = ({ images }: Props) => (
  <HStack flex={1} alignItems="center" gap="space-8">
    <Text variant="bodySmall" numberOfLines={1} flexShrink={1}>
      {t("Store.SearchBar.SimilarToPlaceholder")}
    </Text>
    {images.map((image) => (
      <FastImageBox
        key={image.url}
        source={{ uri: resizeImageForPixelRatio(image, DIAMETER) }}
        accessibilityLabel={image.altText || undefined}
        width={DIAMETER}
        height={DIAMETER}
        borderRadius="radius-max"
        overflow="hidden"
      />
    ))}
  </HStack>
);
