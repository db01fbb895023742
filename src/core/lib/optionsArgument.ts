/** For hooks of GraphQL operations: options may be left out where the operation has no variables that it needs. */
export type OptionsArgument<Variables, Options> =
  Partial<Variables> extends Variables ? [options?: Options] : [options: Options];
