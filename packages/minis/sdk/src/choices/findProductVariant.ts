interface Product<Variant> {
  /** A list, or a page of the minis API. */
  variants?: readonly Variant[] | { nodes: readonly Variant[] } | null;
  defaultVariant?: Variant | null;
}

/** A product's variant by its id, or else the one that it is shown with. */
export function findProductVariant<Variant extends { id: string }>(
  { variants, defaultVariant }: Product<Variant>,
  productVariantId?: string | null,
): Variant | null {
  const nodes = (variants && "nodes" in variants ? variants.nodes : variants) ?? [];
  if ((!productVariantId || !variants) && defaultVariant !== undefined) return defaultVariant;
  return nodes.find(({ id }) => id === productVariantId) ?? nodes[0] ?? null;
}
