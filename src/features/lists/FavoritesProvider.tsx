import { useApolloClient } from "@apollo/client/react";
import type { ReactNode } from "react";
import { useActions, useConst } from "@/core/state/hooks";
import { getOpenMini } from "@/network/links/miniLinks";
import { useToast } from "@/shared/components/toast/useToast";
import {
  type Favorites,
  FavoritesContext,
  VariantHasExistingFavoriteOperation,
} from "@/shop/lists/favorites";
import { useListSnackBars } from "./create/useListSnackBars";
import { useFavoritesEventReporting } from "./reports/useFavoritesEventReporting";
import { addFavorite } from "./saving/addFavorite";
import { moveToFavorites } from "./saving/moveToFavorites";
import { removeFavorite } from "./saving/removeFavorite";
import type { Tools } from "./saving/tools";
import { useMultipleProductListsEnabled } from "./useMultipleProductListsEnabled";

/** Saves products for the whole app, so that a variant is never saved and removed at the same time. */
export function FavoritesProvider({ children }: { children: ReactNode }) {
  const tools: Tools = {
    client: useApolloClient(),
    toast: useToast(),
    reports: useFavoritesEventReporting(),
    snackBars: useListSnackBars(),
    hasSeveralLists: useMultipleProductListsEnabled(),
    get miniId() {
      return getOpenMini();
    },
  };
  const variantsInFlight = useConst(() => new Set<string>());

  async function oneAtATime(variantId: string, operation: () => Promise<unknown>) {
    if (variantsInFlight.has(variantId)) return VariantHasExistingFavoriteOperation;
    variantsInFlight.add(variantId);
    try {
      return await operation();
    } finally {
      variantsInFlight.delete(variantId);
    }
  }

  const favorites: Favorites = useActions<Favorites>(() => ({
    addFavorite: (options) => oneAtATime(options.variantId, () => addFavorite(tools, options)),
    removeFavorite: (options) =>
      oneAtATime(options.variantId, () => removeFavorite(tools, options, favorites.addFavorite)),
    moveToFavorites: (options) =>
      oneAtATime(options.cartLineItem.productVariant.id, () => moveToFavorites(tools, options)),
  })).send;
  return <FavoritesContext value={favorites}>{children}</FavoritesContext>;
}
