import { createContext, useContext } from "react";
import type { SpotlightAction } from "@/features/feed/cards/spotlight/spotlightContext";
import type { ProductModel } from "@/features/feed/types";

export type LongPressActionKey =
  "share" | "see_similar_products" | "visit_reze" | "report" | "hide" | "unfavorite" | "remove";

/** What a list of products lets its cards do. */
export interface ProductActions {
  goToProductPage: (product: { item: ProductModel }) => void;
  showProductUnhideSheet: (product: ProductModel) => void;
  adPressed: (product: ProductModel) => void;
  adViewed: (product: ProductModel) => void;
  /** The actions of a long press, in the order of their keys. */
  getLongPressActions: (request: {
    product: ProductModel;
    longPressActionKeys: readonly LongPressActionKey[];
  }) => SpotlightAction[];
}

const nothing = () => undefined;

export const ProductActionsContext = createContext<ProductActions>({
  goToProductPage: nothing,
  showProductUnhideSheet: nothing,
  adPressed: nothing,
  adViewed: nothing,
  getLongPressActions: () => [],
});

/** The actions of the list around a product's card; without one, none does anything. */
export const useProductActions = () => useContext(ProductActionsContext);
