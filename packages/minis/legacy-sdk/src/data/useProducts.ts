import { useMinisQuery } from "@app/minis-sdk";
import { useMemo } from "react";
import { filterDefined } from "@/core/lib/defined";
import { TovoMinisProductsDocument } from "./reze.generated";

/**
 * Products of one store, in the order of their ids and without those that are gone. Null while there is no such
 * store, or no id of one.
 */
export function useProducts(productIds: readonly string[], rezeId: string | null | undefined) {
  const { loading, data, error, refetch } = useMinisQuery(TovoMinisProductsDocument, {
    variables: { rezeId: rezeId ?? "", productIds: [...productIds] },
    skip: !rezeId,
    fetchPolicy: "cache-and-network",
  });
  const reze = data?.reze ?? null;
  const products = useMemo(() => reze && filterDefined(reze.productsByIds), [reze]);
  return { loading, products, reze, error, refetch };
}

/** One of them: null until the store has answered, undefined if it has no such product. */
export function useProduct(productId: string, rezeId: string | null | undefined) {
  const { loading, products, reze } = useProducts([productId], rezeId);
  return { loading, product: products ? products[0] : null, reze };
}
