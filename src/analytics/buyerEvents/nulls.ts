/** The collector's messages name every field, also those that the app has nothing for. */
export const nulls = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, null])) as Record<Name, null>;
