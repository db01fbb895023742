import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { FastImageBox } from "@/shared/components/images/FastImageBox";
import type { ImageRecord } from "@/shared/components/images/imageRecord";
import { VStack } from "@/shared/components/layout/Stack";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { useTheme } from "@/shared/components/theme/theme";

export interface ProductContentProps {
  product: {
    title?: string | null;
    /** Videos have no image. */
    media?: { nodes: readonly { image?: Pick<ImageRecord, "url"> | null }[] } | null;
  };
  rezeName?: string | null;
  /** Of the chosen variant. */
  variantImageUrl?: string | null;
}

const SIZE = 118;

/** The product that is about to be shared. */
export function ProductContent({ product, rezeName, variantImageUrl }: ProductContentProps) {
  const { type } = useTheme();
  const uri = variantImageUrl ?? product.media?.nodes.find(({ image }) => image)?.image?.url;
  return (
    <VStack testID="PRODUCT_CONTENT" alignItems="center">
      <Box width={SIZE} height={SIZE} borderRadius="radius-12" overflow="hidden">
        {/* Sets a picture without a ground off from the sheet. */}
        <Box
          backgroundColor={type === "light" ? "text-fixed-dark" : "text-fixed-light"}
          opacity={0.03}
          style={StyleSheet.absoluteFill}
        />
        {uri ? (
          <FastImageBox
            testID="PRODUCT_IMAGE"
            source={{ uri }}
            accessibilityRole="image"
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <PlaceholderBox testID="PRODUCT_PLACEHOLDER" height={SIZE} />
        )}
      </Box>
      <Text variant="caption" color="text-secondary" numberOfLines={1} marginTop="space-12">
        {rezeName ?? ""}
      </Text>
      <Text variant="bodyLarge" textAlign="center" numberOfLines={2} marginTop="space-4">
        {product.title ?? ""}
      </Text>
    </VStack>
  );
}
