import { StyleSheet } from "react-native";
import { t } from "@/core/i18n/translator";
import { Box } from "@/shared/components/box/Box";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { HStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import { PackagePicture } from "@/shop/orders/PackagePicture";
import { ProductImagePlaceholder } from "./ProductImagePlaceholder";

export const SMALL_IMAGE_SIZE = 40;
export const LARGE_IMAGE_SIZE = 64;
export const COMPACT_IMAGE_HEIGHT = 32;

/** How many pictures of a size stand side by side. The last one says how many more there are. */
export const getMaxImages = (size: number) => (size === SMALL_IMAGE_SIZE ? 3 : 2);

interface Props {
  imageUris?: readonly string[];
  /** Of each picture, in points. */
  size: number;
  /** Gets the address of the picture that could not be shown. */
  onImageError?: (uri: string) => void;
}

/** What is in an order or a package, as a row of small pictures. */
export function TrackedItemCardImages({ imageUris = [], size, onImageError }: Props) {
  if (!imageUris.length) {
    return (
      <Box accessible={false} accessibilityLabel={t("OrdersList.TrackerCard.ThumbnailA11yLabel")}>
        <PackagePicture size={size} />
      </Box>
    );
  }
  const shown = imageUris.slice(0, getMaxImages(size));
  const surplus = imageUris.length - shown.length;
  return (
    <HStack gap="space-4">
      {shown.map((uri, index) => (
        <Box
          // biome-ignore lint/suspicious/noArrayIndexKey: the same product can be in it twice.
          key={index}
          testID="image-container"
          width={size}
          height={size}
          borderRadius="radius-8"
          overflow="hidden"
        >
          {uri ? (
            <ProductImage uri={uri} imageAspectRatio={1} onError={() => onImageError?.(uri)} />
          ) : (
            <ProductImagePlaceholder testID="ORDER_IMAGE_STACK_IMAGE_PLACEHOLDER" />
          )}
          {surplus > 0 && index === shown.length - 1 && (
            <Box
              style={StyleSheet.absoluteFill}
              alignItems="center"
              justifyContent="center"
              backgroundColor="bg-overlay-fixed-dark-40"
            >
              <Text variant="captionBold" color="text-fixed-light">
                +{surplus}
              </Text>
            </Box>
          )}
        </Box>
      ))}
    </HStack>
  );
}
