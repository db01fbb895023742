import { type MarketplaceProduct, useSavedProductsDeprecated } from "@app/minis-sdk";
import { useMemo, useState } from "react";
import type { FavoriteProduct } from "../types";

/** The first page of what the user has saved. */
export function useFavoriteProducts() {
  const query = useSavedProductsDeprecated({ first: 100, includeSensitive: true });
  const { products } = query;
  // The query itself doesn't tell of it.
  const [isRefetching, setRefetching] = useState(false);
  const loading = query.loading || isRefetching;
  const favoriteProducts = useMemo(() => products?.map(toFavoriteProduct) ?? [], [products]);

  async function refetch() {
    setRefetching(true);
    try {
      await query.refetch();
    } catch (error) {
      console.log("Error refetching favorite products:", error);
    }
    setRefetching(false);
  }
  // Who has no favourites gets an empty list.
  return { favoriteProducts, loading, hasFailed: !loading && !products, refetch };
}

const toFavoriteProduct = (product: MarketplaceProduct): FavoriteProduct => ({
  productId: product.id,
  productImage: product.featuredImage?.url ?? "",
  rezeId: product.reze?.id ?? "",
  rezeName: product.reze?.name ?? "",
  productTitle: product.title ?? "",
  price: product.price,
  productRating: product.reviewAnalytics ?? {},
});
