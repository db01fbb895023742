/** Puts the item first that the shopper pressed before the mini opened. */
export function sortInitialItems<Item extends { externalId?: string | null }>(
  items: readonly Item[],
  externalID: string | null | undefined,
): readonly Item[] {
  const pressed = externalID ? items.findIndex(({ externalId }) => externalId === externalID) : -1;
  const first = items[pressed];
  return first ? [first, ...items.slice(0, pressed), ...items.slice(pressed + 1)] : items;
}
