import type { ReactNode } from "react";
import { Box } from "@/shared/components/box/Box";
import { useTextScaleSettings } from "@/shared/components/text-scale/textScale";
import type { SpacingToken } from "@/shared/components/theme/theme";

interface Props<Item> {
  data: readonly Item[];
  renderItem: (cell: { item: Item; xPos: number; yPos: number }) => ReactNode;
  /** Default 2. */
  itemsPerRow?: number;
  /** Default: half as many. */
  itemsPerRowAtLargeTextScales?: number;
  /** Default "space-24". */
  spaceBetweenItems?: SpacingToken;
  /** Default: as between columns. */
  verticalSpaceBetweenItems?: SpacingToken;
}

/** Rows of equally wide cells, for lists that are short enough to be drawn at once. */
export function Grid<Item>({
  data,
  renderItem,
  itemsPerRow = 2,
  itemsPerRowAtLargeTextScales = Math.ceil(itemsPerRow / 2),
  spaceBetweenItems = "space-24",
  verticalSpaceBetweenItems = spaceBetweenItems,
}: Props<Item>) {
  const { isAccessibleFontScale } = useTextScaleSettings();
  const columns = isAccessibleFontScale ? itemsPerRowAtLargeTextScales : itemsPerRow;
  const rows = Array.from({ length: Math.ceil(data.length / columns) }, (_, yPos) => yPos);
  return (
    <Box gap={verticalSpaceBetweenItems}>
      {rows.map((yPos) => (
        <Box key={yPos} flexDirection="row" gap={spaceBetweenItems}>
          {Array.from({ length: columns }, (_, xPos) => {
            const item = data[yPos * columns + xPos];
            return (
              // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place in the grid.
              <Box key={xPos} flex={1}>
                {item !== undefined && renderItem({ item, xPos, yPos })}
              </Box>
            );
          })}
        </Box>
      ))}
    </Box>
  );
}
