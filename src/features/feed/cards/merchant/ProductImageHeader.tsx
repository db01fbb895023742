import { StyleSheet } from "react-native";
import { filterDefined } from "@/core/lib/defined";
import type { Reze } from "@/features/feed/serverTypes";
import { WINDOW_WIDTH } from "@/features/feed/sizes/cardWidth";
import { Box } from "@/shared/components/box/Box";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { ProductImage } from "@/shared/components/images/ProductImage";
import { HStack } from "@/shared/components/layout/Stack";
import { Logo } from "./Logo";

interface Props {
  reze: Reze;
  /** Has room for four pictures, not two. */
  isFullWidth?: boolean;
}

/** A store's logo over pictures of what it sells. Fills its parent. */
export function ProductImageHeader({ reze, isFullWidth = false }: Props) {
  const { featuredImages, logoImage } = reze.visualTheme ?? {};
  const images = filterDefined(featuredImages ?? []).slice(0, isFullWidth ? 4 : 2);
  return (
    <>
      <HStack
        paddingVertical="space-12"
        alignItems="center"
        justifyContent="center"
        gap="space-4"
        overflow="hidden"
        style={StyleSheet.absoluteFill}
      >
        {images.map(({ url, thumbhash }) => (
          <Box key={url} height="100%" aspectRatio={1} borderRadius="radius-8" overflow="hidden">
            <ProductImage
              uri={resizeImageUrlForPixelRatio(url, WINDOW_WIDTH / 4)}
              thumbhash={thumbhash}
              imageAspectRatio={1}
            />
          </Box>
        ))}
      </HStack>
      <Logo image={logoImage} rezeName={reze.name} avatarSize="xl" />
    </>
  );
}
