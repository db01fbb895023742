// The minis API's products as minis get them.
import type { MarketplaceProductFragment } from "./product.generated";

export function transformMarketplaceProductFragmentToProduct(product: MarketplaceProductFragment) {
  const { defaultVariant } = product;
  return { ...product, defaultVariantId: defaultVariant?.id, isFavorited: !!defaultVariant?.isFavorited };
}

export type MarketplaceProduct = ReturnType<typeof transformMarketplaceProductFragmentToProduct>;

/** Lists can hold other kinds too, also such that are newer than the mini. */
export const isMarketplaceProduct = (value: unknown): value is MarketplaceProductFragment =>
  (value as { __typename?: string } | null | undefined)?.__typename === "MarketplaceProduct";

/**
 * The products of a list; null while there is none. A sensitive one has a picture that is hidden until the user wants
 * to see it.
 */
export function productsOf(list: readonly unknown[] | null | undefined, includeSensitive: boolean) {
  if (!list) return null;
  const products = list.filter(isMarketplaceProduct).map(transformMarketplaceProductFragmentToProduct);
  return includeSensitive ? products : products.filter(({ featuredImage }) => !featuredImage?.sensitive);
}
