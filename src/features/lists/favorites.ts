import { createContext, useContext } from "react";

/** What an operation answers when it failed; the user has been told. */
export const AddRemoveFavoriteError = Symbol("AddRemoveFavoriteError");
/** What it answers while another one for the same variant still runs. */
export const VariantHasExistingFavoriteOperation = Symbol("VariantHasExistingFavoriteOperation");

export interface FavoriteOptions {
  /** Of the store that sells it. */
  brokerId: string;
  productId: string;
  variantId: string;
  /** Default: the user's default list, which holds the favourites. */
  listId?: string;
  publicListId?: string;
}

interface AddFavoriteOptions extends FavoriteOptions {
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

interface RemoveFavoriteOptions extends FavoriteOptions {
  /** Offers to bring it back. */
  showUndo?: boolean;
}

export interface Favorites {
  addFavorite: (options: AddFavoriteOptions) => Promise<unknown>;
  removeFavorite: (options: RemoveFavoriteOptions) => Promise<unknown>;
}

const fail = async () => AddRemoveFavoriteError;

// TODO(favourites): its provider, and moving a cart line to the favourites.
export const FavoritesContext = createContext<Favorites>({ addFavorite: fail, removeFavorite: fail });

/** Saves products to the user's lists and takes them out again. */
export const useFavorites = () => useContext(FavoritesContext);
