import { memo, type ReactElement, type ReactNode } from "react";
import { Box, type BoxProps } from "@/shared/components/box/Box";
import { Spacing } from "@/shared/components/theme/sizes";
import type { ColorToken, SpacingToken } from "@/shared/components/theme/theme";
import { DEFAULT_ITEMS_PER_ROW } from "./gridRows";

type GridSpacing = Exclude<SpacingToken, "auto">;

/** An item with its column and row. */
interface GridCell<Item> {
  item: Item;
  xPos: number;
  yPos: number;
}

export interface GridLook<Item> {
  renderGridItem: (cell: GridCell<Item>) => ReactNode;
  spaceBetweenItems?: GridSpacing;
  /** Default: as between columns. */
  verticalSpaceBetweenItems?: GridSpacing;
  /** Default: none. */
  backgroundColor?: ColorToken;
}

interface Props<Item> extends GridLook<Item> {
  item: readonly Item[];
  /** The row's place in the grid. */
  index: number;
  itemsPerRow?: number;
}

type DirectionProps = BoxProps & { horizontal?: boolean };

export const GridRow = ({ horizontal = true, ...box }: DirectionProps) => (
  <Box width="100%" flexDirection={horizontal ? "row" : "column"} {...box} />
);

export const GridItem = ({
  itemsPerRow = DEFAULT_ITEMS_PER_ROW,
  horizontal = true,
  ...box
}: DirectionProps & { itemsPerRow?: number }) => (
  <Box width={horizontal ? `${100 / itemsPerRow}%` : "100%"} {...box} />
);

function Row<Item>({
  item: cells,
  index,
  itemsPerRow,
  renderGridItem,
  spaceBetweenItems = "space-0",
  verticalSpaceBetweenItems = spaceBetweenItems,
  backgroundColor,
}: Props<Item>) {
  const halfSpace = Spacing[spaceBetweenItems] / 2;
  return (
    // The outer cells' own halves lie outside, so that the row ends where its container does.
    <Box style={{ marginHorizontal: -halfSpace }}>
      <GridRow
        backgroundColor={backgroundColor}
        paddingTop={index > 0 ? verticalSpaceBetweenItems : undefined}
      >
        {cells.map((item, xPos) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place in the row, whose views other items use later.
          <GridItem key={xPos} itemsPerRow={itemsPerRow} style={{ paddingHorizontal: halfSpace }}>
            {item !== undefined && renderGridItem({ item, xPos, yPos: index })}
          </GridItem>
        ))}
      </GridRow>
    </Box>
  );
}

/** One row of a grid. */
export const GridListItem = memo(Row) as <Item>(props: Props<Item>) => ReactElement;
