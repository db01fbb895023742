// These take anything: what opens a mini can come from a mini.

const isOfType = (value: unknown, typename: string) =>
  typeof value === "object" && value !== null && "__typename" in value && value.__typename === typename;

export const isMiniVideoCollectionV2EntryPoint = (
  value: unknown,
): value is { __typename: "MiniVideoCollectionV2EntryPoint" } =>
  isOfType(value, "MiniVideoCollectionV2EntryPoint");

/** The store whose mini it is. */
export const isEntryPointOwner = (value: unknown): value is { __typename: "Reze" } => isOfType(value, "Reze");
