import { useMemo } from "react";
import { RecyclingList } from "@/shared/components/recycling-list/RecyclingList";
import type { RecyclingListProps } from "@/shared/components/recycling-list/types";
import { GridListItem, type GridLook } from "./GridListItem";
import { type GridRowData, generateGridRowData } from "./gridRows";
import { type Columns, useItemsPerRow } from "./useItemsPerRow";

type ListProps = Omit<RecyclingListProps<GridRowData<unknown>>, "data" | "renderItem" | "keyExtractor">;

interface Props<Item> extends GridLook<Item>, Columns, ListProps {
  data: readonly Item[];
}

/** A grid that scrolls, for long lists. One among other contents is a `Grid`. */
export function GridList<Item>({
  data,
  renderGridItem,
  itemsPerRow,
  itemsPerRowAtLargeTextScales,
  spaceBetweenItems,
  verticalSpaceBetweenItems,
  backgroundColor,
  ...list
}: Props<Item>) {
  const columns = useItemsPerRow({ itemsPerRow, itemsPerRowAtLargeTextScales });
  const rows = useMemo(() => generateGridRowData({ data, itemsPerRow: columns }), [data, columns]);
  return (
    <RecyclingList
      {...(list as object)}
      data={rows}
      keyExtractor={({ id }) => id}
      renderItem={({ item, index }) => (
        <GridListItem
          item={item.data}
          index={index}
          itemsPerRow={columns}
          renderGridItem={renderGridItem}
          spaceBetweenItems={spaceBetweenItems}
          verticalSpaceBetweenItems={verticalSpaceBetweenItems}
          backgroundColor={backgroundColor}
        />
      )}
    />
  );
}
