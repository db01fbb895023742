import { useWindowDimensions, type ViewStyle } from "react-native";
import { pictureGrid } from "@/core/lib/pictureGrid";
import { Box } from "@/shared/components/box/Box";
import { BorderRadii, Spacing } from "@/shared/components/theme/sizes";
import { type CollectionImage, ImageUnit } from "./ImageUnit";
import type { OpenItem } from "./useOpenItem";

interface Props {
  images: readonly CollectionImage[];
  onImagePress: OpenItem;
}

const GAP = Spacing["space-2"];
const RADIUS = BorderRadii["radius-12"];

/** Squares in full rows. Only the grid's own corners are round. */
export function ImageGridCollection({ images, onImagePress }: Props) {
  const { width } = useWindowDimensions();
  const { columns, shown } = pictureGrid(images.length);
  const size = (width - 2 * Spacing["screen-margin"] - GAP * (columns - 1)) / columns;
  const rows = Array.from({ length: Math.ceil(shown / columns) }, (_, row) =>
    images.slice(row * columns, (row + 1) * columns),
  );
  return (
    <Box gap="space-2" testID="IMAGE_GRID_COLLECTION">
      {rows.map((row, rowIndex) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place.
        <Box key={rowIndex} flexDirection="row" gap="space-2">
          {row.map((item, column) => (
            <ImageUnit
              key={item.externalId || column}
              item={item}
              size={size}
              style={cornersOf({
                isTop: rowIndex === 0,
                isBottom: rowIndex === rows.length - 1,
                isStart: column === 0,
                isEnd: column === columns - 1,
              })}
              onPress={onImagePress}
              testID={`IMAGE_CAROUSEL_COLLECTION_ITEM_${item.externalId || column}`}
            />
          ))}
        </Box>
      ))}
    </Box>
  );
}

type Place = Record<"isTop" | "isBottom" | "isStart" | "isEnd", boolean>;

const cornersOf = ({ isTop, isBottom, isStart, isEnd }: Place): ViewStyle => ({
  borderTopStartRadius: isTop && isStart ? RADIUS : 0,
  borderTopEndRadius: isTop && isEnd ? RADIUS : 0,
  borderBottomStartRadius: isBottom && isStart ? RADIUS : 0,
  borderBottomEndRadius: isBottom && isEnd ? RADIUS : 0,
});
