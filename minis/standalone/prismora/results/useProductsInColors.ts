import { filterOutGifProducts, minisFetch, type ProductCard } from "@app/minis-sdk";
import { type ComponentProps, useEffect, useState } from "react";
import { ENDPOINTS } from "../endpoints";

type Product = ComponentProps<typeof ProductCard>["product"];

async function load(paletteId: string): Promise<Product[]> {
  const response = await minisFetch(`${ENDPOINTS.GET_PRODUCTS}?palette=${encodeURIComponent(paletteId)}`);
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  const { products }: { products?: (Partial<Product> | null)[] } = await response.json();
  const known = products?.filter((product): product is Product => !!product?.id);
  // In a calm shelf, a picture that moves is all that one sees.
  return filterOutGifProducts(known);
}

/** Products in a palette's colours. Undefined while they load; none if they don't come. */
export function useProductsInColors(paletteId: string) {
  const [products, setProducts] = useState<Product[]>();
  useEffect(() => {
    load(paletteId).then(setProducts, (error) => {
      console.log("There are no products in these colors:", error);
      setProducts([]);
    });
  }, [paletteId]);
  return products;
}
