import { useProducts } from "@app/minis-legacy-sdk";
import type { RelatedProduct } from "@app/minis-legacy-sdk/templates";
import { createContext, type ReactNode, useContext, useMemo, useState } from "react";

interface CorvaneProducts {
  /** Of those that were asked for last. */
  products: readonly RelatedProduct[];
  loading: boolean;
  fetchProducts: (wanted: Wanted) => void;
}

interface Wanted {
  productIds: readonly string[];
  rezeId: string;
}

const CorvaneProductContext = createContext<CorvaneProducts>({
  products: [],
  loading: false,
  fetchProducts: () => undefined,
});

export const useCorvaneProduct = () => useContext(CorvaneProductContext);

const nothing: Wanted = { productIds: [], rezeId: "" };

/** The products of the film that is on the screen. */
export function CorvaneProductProvider({ children }: { children: ReactNode }) {
  const [{ productIds, rezeId }, fetchProducts] = useState(nothing);
  const { products, loading } = useProducts(productIds, rezeId);
  const value = useMemo(() => ({ products: products ?? [], loading, fetchProducts }), [products, loading]);
  return <CorvaneProductContext value={value}>{children}</CorvaneProductContext>;
}
