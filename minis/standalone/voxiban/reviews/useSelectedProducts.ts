import { useState } from "react";
import type { FavoriteProduct } from "../types";

/** So many products are reviewed at once. */
export const MOST_PRODUCTS = 5;

/** What the user picks, in the order in which they pick it. */
export function useSelectedProducts() {
  const [selectedProducts, setSelected] = useState<FavoriteProduct[]>([]);
  const toggleProductSelection = (product: FavoriteProduct) =>
    setSelected((selected) => {
      const others = selected.filter(({ productId }) => productId !== product.productId);
      if (others.length < selected.length) return others;
      return selected.length < MOST_PRODUCTS ? [...selected, product] : selected;
    });
  return { selectedProducts, toggleProductSelection };
}
