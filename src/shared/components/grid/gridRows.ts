import { chunk } from "es-toolkit/array/chunk";

export const DEFAULT_ITEMS_PER_ROW = 2;

export interface GridRowData<Item> {
  /** Made of what the row holds: another one when its items change. */
  id: string;
  data: readonly Item[];
  /** Where the section stands that the row belongs to. */
  sectionYPos?: number;
}

interface Layout<Item> {
  data: readonly Item[];
  /** Default 2. */
  itemsPerRow?: number;
  sectionYPos?: number;
}

export const getItemId = (item: unknown, index: number) =>
  typeof item === "object" && item !== null && "id" in item ? item.id : index;

/** Cuts a list into rows. With `pad` the last one is filled up with empty cells. */
export function generateGridRowData<Item>(
  layout: Layout<Item> & { pad: true },
): GridRowData<Item | undefined>[];
export function generateGridRowData<Item>(layout: Layout<Item>): GridRowData<Item>[];
export function generateGridRowData<Item>({
  data,
  itemsPerRow = DEFAULT_ITEMS_PER_ROW,
  sectionYPos,
  pad = false,
}: Layout<Item> & { pad?: boolean }): GridRowData<Item | undefined>[] {
  return chunk<Item | undefined>(data, itemsPerRow).map((items, row) => {
    const cells = pad ? Array.from({ length: itemsPerRow }, (_, place) => items[place]) : items;
    return { id: [row, ...cells.map(getItemId)].join("_"), data: cells, sectionYPos };
  });
}

/** As above, but of an odd number of items the first has a row for itself. */
export function generateHeroGridRowData<Item>(layout: Layout<Item>): GridRowData<Item>[] {
  const { data, sectionYPos } = layout;
  if (data.length % 2 === 0) return generateGridRowData(layout);
  const hero = data.slice(0, 1);
  return [
    { id: `0_${getItemId(hero[0], 0)}`, data: hero, sectionYPos },
    ...generateGridRowData({ ...layout, data: data.slice(1) }),
  ];
}
