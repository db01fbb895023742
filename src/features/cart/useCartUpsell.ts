import type { AddToCartOptions } from "./useAddProductToCart";

type Actions = Required<Pick<AddToCartOptions, "handleShowUpsellProductsPressed">>;

const actions: Actions = { handleShowUpsellProductsPressed: () => undefined };

/** What a store offers beside the products in its cart. */
// TODO(cart upsell)
export const useCartUpsell = () => ({ actions });
