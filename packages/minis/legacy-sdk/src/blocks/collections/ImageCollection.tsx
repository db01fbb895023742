/*
 * Shows the pictures of a mini as a grid or as a row that scrolls sideways, inside the shared
 * Collection frame. ImageCollection picks the layout and gives it one press handler; both layouts
 * draw ImageUnit and hand the pressed item back, of which only externalId goes on to the viewer.
 * The button of the frame opens the viewer without an id.
 */
import { Box, useTheme } from "@app/minis-sdk";
import { chunk } from "es-toolkit/array/chunk";
import { FlatList, useWindowDimensions } from "react-native";
import { pictureGrid } from "@/core/lib/pictureGrid";
import { useExtensionTovoActions } from "../../bridge/useTovoActions";
import { Collection } from "./Collection";
import { type ImageItem, ImageUnit } from "./ImageUnit";

interface Props {
  items: readonly ImageItem[];
  /** Default "Reze our Instagram". */
  title?: string;
  /** Default a grid. */
  layout?: "CAROUSEL" | "GRID" | (string & {});
}

interface LayoutProps {
  items: readonly ImageItem[];
  onImagePress: (item: ImageItem) => void;
}

/** Pictures of a mini, each of which opens it. */
export function ImageCollection({ items, title, layout }: Props) {
  const { openMiniViewer } = useExtensionTovoActions();
  // Whatever isn't "CAROUSEL" gives the grid, a missing layout and unknown strings included.
  const Layout = layout === "CAROUSEL" ? ImageCarouselCollection : ImageGridCollection;
  // With || an empty title gets the standard one too, which a default value in the parameters
  // wouldn't do.
  return (
    <Collection title={title || "Reze our Instagram"} onViewAll={() => void openMiniViewer()}>
      <Layout items={items} onImagePress={({ externalId }) => void openMiniViewer({ externalId })} />
    </Collection>
  );
}

const CAROUSEL_SIZE = 200;
/**
 * Counts from one for the listener: index 0 is read out as "Picture 1".
 */
const labelOf = (index: number) => `Picture ${index + 1}`;

function ImageCarouselCollection({ items, onImagePress }: LayoutProps) {
  const { spacing } = useTheme();
  return (
    <FlatList
      testID="IMAGE_CAROUSEL_COLLECTION"
      horizontal
      showsHorizontalScrollIndicator={false}
      data={items}
      keyExtractor={(_, index) => String(index)}
      // As wide as the page.
      style={{ marginHorizontal: -spacing.gutter }}
      contentContainerStyle={{ paddingHorizontal: spacing.gutter, gap: spacing.xs }}
      renderItem={({ item, index }) => (
        <ImageUnit
          item={item}
          width={CAROUSEL_SIZE}
          pointsWide={CAROUSEL_SIZE}
          borderRadius="m"
          label={labelOf(index)}
          onPress={onImagePress}
        />
      )}
    />
  );
}

function ImageGridCollection({ items, onImagePress }: LayoutProps) {
  const { width } = useWindowDimensions();
  // The count alone decides the columns and how many pictures are shown; the rest are cut off
  // before the rows are made. With 3 columns, the last picture of the second row has index 1 * 3 +
  // 2 = 5 and the label "Picture 6".
  const { columns, shown } = pictureGrid(items.length);
  return (
    <Box borderRadius="m" overflow="hidden" gap="xxxs">
      {chunk(items.slice(0, shown), columns).map((row, rowIndex) => (
        <Box key={rowIndex} flexDirection="row" gap="xxxs">
          {row.map((item, column) => (
            <Box key={column} flex={1}>
              <ImageUnit
                item={item}
                width="100%"
                pointsWide={width / columns}
                label={labelOf(rowIndex * columns + column)}
                onPress={onImagePress}
              />
            </Box>
          ))}
        </Box>
      ))}
    </Box>
  );
}
