import { createContext, useContext } from "react";
import type { ListIds } from "@/features/lists/listQueries";

/** What an operation answers when it failed; the user has been told. */
export const AddRemoveFavoriteError = Symbol("AddRemoveFavoriteError");
/** What it answers while another one for the same variant still runs. */
export const VariantHasExistingFavoriteOperation = Symbol("VariantHasExistingFavoriteOperation");

export interface FavoriteOptions extends ListIds {
  /** Of the store that sells it. */
  brokerId: string;
  productId: string;
  variantId: string;
  /** Why it was recommended for the list, if it was. */
  recommendationFamily?: string;
  recommendedSourceProductId?: string;
}

export interface AddFavoriteOptions extends FavoriteOptions {
  productTitle?: string;
  variantImageUrl?: string;
  disableAnimation?: boolean;
  /** It brings back what was just removed. */
  isUndo?: boolean;
  suppressDefaultListRefetch?: boolean;
  /** The part of the page that it was saved from. */
  section?: string;
  /** Of the public profile whose lists change with it. */
  userHandle?: string;
}

export interface RemoveFavoriteOptions extends FavoriteOptions {
  /** Offers to bring it back. */
  showUndo?: boolean;
}

export interface MoveToFavoritesOptions {
  cart: { reze: { id: string } };
  cartLineItem: {
    productVariant: {
      id: string;
      variantImage?: { image?: { url: string } | null } | null;
      product: { id: string; title?: string | null };
    };
  };
  section?: string;
  disableAnimation?: boolean;
}

/** Each answers with what the server did, or with one of the symbols above, and never rejects. */
export type Favorites = {
  addFavorite: (options: AddFavoriteOptions) => Promise<unknown>;
  removeFavorite: (options: RemoveFavoriteOptions) => Promise<unknown>;
  /** Saves what a line of a cart holds, and takes the line out of the cart. */
  moveToFavorites: (options: MoveToFavoritesOptions) => Promise<unknown>;
};

const fail = async () => AddRemoveFavoriteError;

export const FavoritesContext = createContext<Favorites>({
  addFavorite: fail,
  removeFavorite: fail,
  moveToFavorites: fail,
});

/** Saves products to the user's lists and takes them out again. */
export const useFavorites = () => useContext(FavoritesContext);
