import { uniqBy } from "es-toolkit/array/uniqBy";
import type { BundledByFragment } from "@/shop/product/bundles.generated";

/** The bundles with any of the variants that can be bought, each once. */
export const availableBundles = (variants: readonly (BundledByFragment | undefined)[]) =>
  uniqBy(
    variants.flatMap((variant) => variant?.bundledBy?.nodes ?? []),
    ({ id }) => id,
  ).filter(({ availableForSale }) => availableForSale);
