import { type MarketplaceProduct, type ProductSearch, useProductSearch } from "@app/minis-sdk";
import { useMemo } from "react";

type Variant = NonNullable<MarketplaceProduct["defaultVariant"]>;

/** A product as the tiles take it. */
export type FoundProduct = Omit<MarketplaceProduct, "variants"> & {
  /** Those whose prices are known. */
  variants?: Variant[] | null;
};

/** The SDK's search, whose products have the variant that is sold unless another one is chosen. */
export function useFoundProducts(search: ProductSearch) {
  const { products: found, ...rest } = useProductSearch(search);
  const products = useMemo(
    () =>
      found?.map(
        (product): FoundProduct => ({
          ...product,
          variants: product.defaultVariant ? [product.defaultVariant] : null,
        }),
      ),
    [found],
  );
  return { products, ...rest };
}
