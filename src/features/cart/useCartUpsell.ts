import type { Cart } from "./data/cart";

interface Actions {
  handleShowUpsellProductsPressed: (shown: { cart: Cart }) => void;
}

const actions: Actions = { handleShowUpsellProductsPressed: () => undefined };

/** What a store offers beside the products in its cart. */
// TODO(cart): the sheet that offers it.
export const useCartUpsell = () => ({ actions });
