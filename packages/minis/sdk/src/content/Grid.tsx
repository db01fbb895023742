/*
 * Draws items in two columns by cutting a flat list into pairs and showing each pair as one row of
 * a FlatList. Grid drops gaps first and then calls makePairs, so the index that a caller gets is
 * an item's position in the filtered list, worked out from its row. ProductCardGrid passes through
 * Grid and adds row keys made of both products' ids. In both, the caller's list props are spread
 * last and so replace defaults such as the style and the separator.
 */
import type { ReactNode } from "react";
import { FlatList, type FlatListProps } from "react-native";
import { filterDefined } from "@/core/lib/defined";
import { Box } from "../views/Box";

type Pair<Item> = [Item, Item | null];
/**
 * These props work on rows, not on single items: a `keyExtractor` or `getItemLayout` from a caller
 * gets a pair and the row's index.
 */
type ListProps<Item> = Omit<Partial<FlatListProps<Pair<Item>>>, "data" | "renderItem">;

interface GridProps<Item> extends ListProps<Item> {
  data?: Iterable<Item | null | undefined> | null;
  renderItem: (shown: { item: Item; index: number }) => ReactNode;
}

interface ProductCardGridProps<Product> extends ListProps<Product> {
  products: readonly (Product | null | undefined)[];
  renderItem: (shown: { product: Product; index: number }) => ReactNode;
}

/** Rows of two. It ends where the list has a gap. */
export function makePairs<Item>(list: readonly (Item | null | undefined)[]): Pair<Item>[] {
  const pairs: Pair<Item>[] = [];
  for (let index = 0; index < list.length; index += 2) {
    const first = list[index];
    if (!first) break;
    // With three items the second round reads index 3, past the end, and gets null: [a, b], [c,
    // null]. Grid leaves the right half of that row empty, so the last item keeps its half width.
    pairs.push([first, list[index + 1] ?? null]);
  }
  return pairs;
}

export const GridItemSeparatorComponent = () => <Box marginBottom="space-16" />;
export const ProductCardGridItemSeparatorComponent = GridItemSeparatorComponent;

/** A list in two columns, which fills its parent. */
export const Grid = <Item,>({ data, renderItem, ...list }: GridProps<Item>) => (
  <FlatList
    data={makePairs(filterDefined([...(data ?? [])]))}
    renderItem={({ item: [left, right], index }) => (
      <Box flexDirection="row">
        <Box width="50%" paddingRight="space-8">
          {renderItem({ item: left, index: 2 * index })}
        </Box>
        <Box width="50%" paddingLeft="space-8">
          {right && renderItem({ item: right, index: 2 * index + 1 })}
        </Box>
      </Box>
    )}
    ItemSeparatorComponent={GridItemSeparatorComponent}
    style={{ flex: 1 }}
    {...list}
  />
);

/** The same for products. */
export const ProductCardGrid = <Product extends { id: string }>({
  products,
  renderItem,
  ...list
}: ProductCardGridProps<Product>) => (
  <Grid
    data={products}
    renderItem={({ item, index }) => renderItem({ product: item, index })}
    keyExtractor={([left, right]) => `ProductGrid-${left.id}-${right?.id ?? null}`}
    {...list}
  />
);
