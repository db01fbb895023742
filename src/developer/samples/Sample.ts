type Partly<T> = T extends readonly (infer Item)[]
  ? Partly<Item>[]
  : T extends object
    ? { readonly [Key in keyof T]?: Partly<T[Key]> }
    : T;

/**
 * Some of a server record's fields, to any depth: `{ … } satisfies Sample<Reze>` doesn't compile with a misspelt one.
 * `Unlisted` names those that the schema doesn't have.
 */
export type Sample<Type, Unlisted extends string = never> = Partly<Type> & {
  readonly [Key in Unlisted]?: unknown;
};
