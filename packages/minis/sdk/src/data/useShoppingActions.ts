// What minis do for the shopper: the app's actions, which reject when the app refuses.
import { useTovoActions } from "../host/TovoActionsProvider";
import { useHandleAction } from "../host/useHandleAction";

/**
 * Like the event objects below it is made once for the module, so each render hands
 * `useHandleAction` the same selector.
 */
const rezeOf = ({ rezeId }: { rezeId: string }) => rezeId;
const followed = { type: "reze_followed", selector: rezeOf };
const unfollowed = { type: "reze_unfollowed", selector: rezeOf };

/**
 * Both hooks run on each render, in a fixed order. The object around the two functions is new each
 * time, so effects should depend on the functions and not on it.
 */
export function useFollowedShopsActions() {
  const { followReze, unfollowReze } = useTovoActions();
  return {
    followReze: useHandleAction(followReze, followed),
    unfollowReze: useHandleAction(unfollowReze, unfollowed),
  };
}

/**
 * These five go without a second argument: no event type and no selector is named for them, unlike
 * for shops and the cart.
 */
export function useProductListActions() {
  const actions = useTovoActions();
  return {
    addProductList: useHandleAction(actions.addProductList),
    removeProductList: useHandleAction(actions.removeProductList),
    renameProductList: useHandleAction(actions.renameProductList),
    addProductListItem: useHandleAction(actions.addProductListItem),
    removeProductListItem: useHandleAction(actions.removeProductListItem),
  };
}

const productOf = ({ productId }: { productId: string }) => productId;
const added = { type: "add_to_cart_fired", selector: productOf };
const bought = { type: "buy_product_fired", selector: productOf };

/**
 * Works as for followed shops, but its events take their id from `productId`.
 */
export function useTovoCartActions() {
  const { addToCart, buyProduct } = useTovoActions();
  return {
    addToCart: useHandleAction(addToCart, added),
    buyProduct: useHandleAction(buyProduct, bought),
  };
}

// The names that older minis call them by.
export {
  useFollowedShopsActions as useUpdateFollowedShopsDeprecated,
  useTovoCartActions as useTovoCartDeprecated,
};
