export const isDefined = <Value>(value: Value): value is NonNullable<Value> =>
  value !== undefined && value !== null;
export const definedAndNonnull = isDefined;

export const keysDefinedAndNonnull = <Fields extends object>(
  record: Fields,
): record is { [Key in keyof Fields]: NonNullable<Fields[Key]> } => Object.values(record).every(isDefined);

/** The list without what is missing in it. */
export const filterDefined = <Item>(list: readonly Item[] | null | undefined): NonNullable<Item>[] =>
  (list ?? []).filter(isDefined);

// One list for all, so that it does not look like a change to whoever reads it again.
const nothing: never[] = [];

export const orEmptyArray = <Item>(list: Item[] | null | undefined): Item[] =>
  Array.isArray(list) ? list : nothing;
export const definedArray = orEmptyArray;
