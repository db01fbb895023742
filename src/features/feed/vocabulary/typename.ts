/**
 * The names of the kinds in a server union that the app can draw, each under itself. `isOneOf` and the guards
 * made by `hasTypename` decide with them what is drawn; newer kinds are skipped.
 */
export const typenames = <const Names extends readonly string[]>(...names: Names) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Name in Names[number]]: Name };

interface Typed {
  readonly __typename?: string;
}

export const hasTypename =
  <Name extends string>(...names: Name[]) =>
  <Item extends Typed>(item: Item | null | undefined): item is Item & { __typename: Name } =>
    (names as readonly (string | undefined)[]).includes(item?.__typename);

/** Accepts the members of a vocabulary. */
export const isOneOf = <Names extends { readonly [name: string]: string }>(vocabulary: Names) =>
  hasTypename(...(Object.values(vocabulary) as Names[keyof Names][]));
