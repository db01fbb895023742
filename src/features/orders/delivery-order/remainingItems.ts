interface Counted {
  id: string;
  quantity: number | null;
}

/** How many of an order's lines aren't, or not wholly, in the package. */
export function countRemainingItems(
  ordered: readonly Counted[] | null | undefined,
  packed: readonly Counted[],
) {
  const left = new Map(ordered?.map(({ id, quantity }) => [id, quantity ?? 0]));
  for (const { id, quantity } of packed) {
    const count = left.get(id);
    if (count !== undefined) left.set(id, count - (quantity ?? 0));
  }
  return [...left.values()].filter((count) => count > 0).length;
}
