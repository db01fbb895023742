import { Box } from "@/shared/components/box/Box";
import { GridListItem, type GridLook } from "./GridListItem";
import { generateGridRowData, generateHeroGridRowData } from "./gridRows";
import { type Columns, useItemsPerRow } from "./useItemsPerRow";

interface Props<Item> extends Omit<GridLook<Item>, "renderGridItem">, Columns {
  data: readonly Item[];
  renderItem: GridLook<Item>["renderGridItem"];
  /** An item that is left alone has a row's whole width: the first of an odd number, or the last. */
  fullWidthItemLayout?: "firstItem" | "lastItem";
}

/** Rows of equally wide cells, for lists that are short enough to be drawn at once. */
export function Grid<Item>({
  data,
  renderItem,
  itemsPerRow,
  itemsPerRowAtLargeTextScales,
  fullWidthItemLayout,
  spaceBetweenItems = "space-24",
  ...look
}: Props<Item>) {
  const columns = useItemsPerRow({ itemsPerRow, itemsPerRowAtLargeTextScales });
  const hasHero = fullWidthItemLayout === "firstItem" && data.length % 2 === 1;
  const rows = (hasHero ? generateHeroGridRowData : generateGridRowData)({ data, itemsPerRow: columns });
  const isFullWidth = (cells: readonly Item[], row: number) =>
    (hasHero && row === 0) || (fullWidthItemLayout === "lastItem" && cells.length === 1);
  return (
    <Box>
      {rows.map(({ data: cells }, row) => (
        <GridListItem
          // biome-ignore lint/suspicious/noArrayIndexKey: a row stays while items join it.
          key={row}
          {...look}
          item={cells}
          index={row}
          itemsPerRow={isFullWidth(cells, row) ? 1 : columns}
          renderGridItem={renderItem}
          spaceBetweenItems={spaceBetweenItems}
        />
      ))}
    </Box>
  );
}
