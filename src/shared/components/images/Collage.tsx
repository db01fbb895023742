import { StyleSheet } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { HStack, VStack } from "@/shared/components/layout/Stack";
import { Text } from "@/shared/components/text/Text";
import type { RadiusToken } from "@/shared/components/theme/theme";
import { CollageImage } from "./CollageImage";

interface Props {
  /** Their addresses. */
  images: readonly string[];
  /** In points. */
  size?: number;
  borderRadius?: RadiusToken;
  accessibilityLabel?: string;
  onImageError?: (uri: string) => void;
}

const PLACES = 4;

/** What belongs together, as a small square: up to four pictures, the last of which gives way to the number of others. */
export function Collage({
  images,
  size = 56,
  borderRadius = "radius-12",
  accessibilityLabel,
  onImageError,
}: Props) {
  const shown = images.length > PLACES ? images.slice(0, PLACES - 1) : images;
  const tiles = shown.map((uri, index) => (
    // The same picture can be there twice.
    // biome-ignore lint/suspicious/noArrayIndexKey: the place is what tells them apart.
    <Box key={index} flex={1} testID="COLLAGE_TILE">
      <CollageImage
        uri={uri}
        iconSize={images.length === 1 ? 20 : 15}
        onImageError={() => onImageError?.(uri)}
      />
      {/* Sets a white picture off from the page. */}
      <Box pointerEvents="none" style={StyleSheet.absoluteFill} backgroundColor="bg-overlay-inverse-04" />
    </Box>
  ));
  if (shown.length < images.length) {
    tiles.push(
      <Box
        key="more"
        flex={1}
        alignItems="center"
        justifyContent="center"
        backgroundColor="bg-fill-secondary"
      >
        <Text variant="caption" maxFontSizeMultiplier={1}>
          +{images.length - shown.length}
        </Text>
      </Box>,
    );
  }
  const firstColumn = tiles.length === PLACES ? 2 : 1;
  return (
    <HStack
      width={size}
      height={size}
      gap="space-2"
      borderRadius={borderRadius}
      overflow="hidden"
      accessible={!!accessibilityLabel}
      accessibilityLabel={accessibilityLabel}
    >
      {[tiles.slice(0, firstColumn), tiles.slice(firstColumn)].map(
        (column, index) =>
          column.length > 0 && (
            <VStack key={index === 0 ? "first" : "second"} flex={1} gap="space-2">
              {column}
            </VStack>
          ),
      )}
    </HStack>
  );
}
