import { useWindowDimensions } from "react-native";
import { Box } from "@/shared/components/box/Box";
import { FastImageWithCachedPreview } from "@/shared/components/images/FastImageWithCachedPreview";
import { resizeImageUrlForPixelRatio } from "@/shared/components/images/imageUrls";
import { PlaceholderBox } from "@/shared/components/placeholder/PlaceholderBox";
import { Text } from "@/shared/components/text/Text";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import { Spacing } from "@/shared/components/theme/sizes";
import type { ColorToken } from "@/shared/components/theme/theme";
import { Touchable } from "@/shared/components/touchable/Touchable";

/** Width over height. */
export const CategoryTileAspectRatio = { Standard: 1.6, Short: 83 / 22 } as const;
export type CategoryTileAspectRatio = (typeof CategoryTileAspectRatio)[keyof typeof CategoryTileAspectRatio];

interface Shape {
  /** Default: that of a standard tile. */
  aspectRatio?: CategoryTileAspectRatio;
  /** Default true. Otherwise it stands in a strip that scrolls sideways, and has a width of its own. */
  isGrid?: boolean;
}

interface Props extends Shape {
  title: string;
  /** The picture's address. */
  imageSource?: string | null;
  /** Default "bg-fill-secondary". */
  backgroundColor?: ColorToken;
  onPress: () => void;
  maxFontSizeMultiplier?: number;
}

function useTileSize({ aspectRatio = CategoryTileAspectRatio.Standard, isGrid = true }: Shape) {
  const width = useWindowDimensions().width / 2 - Spacing["screen-margin"];
  return { width: isGrid ? "100%" : width, height: width / aspectRatio - Spacing["space-2"] } as const;
}

/** A category to look around in, with its picture. */
export function CategoryTile({
  title,
  imageSource,
  backgroundColor = "bg-fill-secondary",
  onPress,
  maxFontSizeMultiplier,
  ...shape
}: Props) {
  const { width, height } = useTileSize(shape);
  const { maxLines } = useTextScaleSettings();
  const isShort = shape.aspectRatio === CategoryTileAspectRatio.Short;
  const pictureSize = isShort ? height : Math.round(height / 2);
  return (
    <Touchable accessibilityRole="link" isListItem onPress={() => onPress()}>
      <Box
        flexDirection={isShort ? "row" : "column"}
        alignItems={isShort ? "center" : undefined}
        justifyContent="space-between"
        width={width}
        // Large text makes it higher.
        minHeight={height}
        borderRadius="radius-12"
        overflow="hidden"
        backgroundColor={backgroundColor}
      >
        <Text
          variant="bodyTitleSmall"
          numberOfLines={maxLines(isShort ? 1 : 2)}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
          flexShrink={1}
          paddingHorizontal="space-12"
          paddingTop={isShort ? undefined : "space-10"}
        >
          {title}
        </Text>
        {!!imageSource && (
          <FastImageWithCachedPreview
            source={{ uri: resizeImageUrlForPixelRatio(imageSource, pictureSize) }}
            resizeMode="contain"
            style={{ width: pictureSize, height: pictureSize, alignSelf: "flex-end", marginRight: 4 }}
          />
        )}
      </Box>
    </Touchable>
  );
}

export function CategoryTilePlaceHolder(shape: Shape) {
  return (
    <PlaceholderBox
      testID="CATEGORY_TILE_PLACEHOLDER"
      {...useTileSize(shape)}
      flex={1}
      borderRadius="radius-12"
      marginHorizontal="space-4"
    />
  );
}
