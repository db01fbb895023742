/*
 * Waits for the user's favourites and then gives way to another screen: the one that generates
 * reviews, for the first five favourites, or the one for an empty list. If loading fails it stays
 * and offers another try, whose result runs through the same effect.
 */
import { useEffect } from "react";
import { Notice } from "../Notice";
import { useAppNavigation } from "../useAppNavigation";
import { ProductRouletteLoadingState } from "./ProductRouletteLoadingState";
import { useFavoriteProducts } from "./useFavoriteProducts";
import { MOST_PRODUCTS } from "./useSelectedProducts";

/** Leads on as soon as the favourites are known. */
export function HomeScreen() {
  const navigation = useAppNavigation();
  const { favoriteProducts, loading, hasFailed, refetch } = useFavoriteProducts();
  useEffect(() => {
    // A failure gives an empty list too, so without this check it would pass for having no
    // favourites.
    if (loading || hasFailed) return;
    const selectedProducts = favoriteProducts.slice(0, MOST_PRODUCTS);
    if (selectedProducts.length) navigation.replace("Generating", { selectedProducts });
    else navigation.replace("NoFavorites");
  }, [loading, hasFailed, favoriteProducts, navigation]);

  return hasFailed ? (
    <FavoritesNotLoaded onTryAgain={refetch} />
  ) : (
    <ProductRouletteLoadingState customText="Loading your favorite products..." />
  );
}

export const FavoritesNotLoaded = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <Notice
    title="Your favorites didn't load"
    message="Check your connection and try again."
    onTryAgain={onTryAgain}
  />
);
