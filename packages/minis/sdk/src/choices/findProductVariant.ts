interface Product<Variant> {
  /** A list, or a page of the minis API. */
  variants?: readonly Variant[] | { nodes: readonly Variant[] } | null;
  defaultVariant?: Variant | null;
}

export const variantsOf = <Variant>({ variants }: Pick<Product<Variant>, "variants">): readonly Variant[] =>
  (variants && "nodes" in variants ? variants.nodes : variants) ?? [];

/** A product's variant by its id, or else the one that it is shown with. */
export function findProductVariant<Variant extends { id: string }>(
  product: Product<Variant>,
  productVariantId?: string | null,
): Variant | null {
  const { variants, defaultVariant } = product;
  if ((!productVariantId || !variants) && defaultVariant !== undefined) return defaultVariant;
  const nodes = variantsOf(product);
  return nodes.find(({ id }) => id === productVariantId) ?? nodes[0] ?? null;
}
