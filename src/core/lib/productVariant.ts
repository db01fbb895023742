const TYPE = "DiscoveryProductVariant";

interface Variant {
  id: string;
  title?: string | null;
  image?: unknown;
  inDefaultProductList?: boolean | null;
  reze?: object | null;
  price?: unknown;
  compareAtPrice?: unknown;
  product?: { images?: readonly unknown[] | null } | null;
  productLists?: unknown;
}

/** A product variant as the lists of saved products keep it. */
export function formatProductVariant<Given extends Variant>(
  variant: Given | null | undefined,
  addedByUser?: unknown,
) {
  if (!variant) return null;
  const { id, inDefaultProductList, reze, price, product, title, productLists } = variant;
  return {
    __typename: TYPE,
    id,
    inDefaultProductList,
    reze: reze && { ...reze, featuredIn: [] },
    price,
    product,
    variantId: id,
    isFavorite: inDefaultProductList,
    ...(addedByUser !== undefined && { addedByUser }),
    variantImage: variant.image ?? product?.images?.[0],
    ...(title && { variantTitle: title }),
    compareAtPrice: variant.compareAtPrice ?? null,
    productLists,
  };
}

export const isProductVariant = (item: { __typename?: string } | null | undefined) =>
  item?.__typename === TYPE;
