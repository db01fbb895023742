import type { ApolloCache } from "@apollo/client";
import { DEFAULT_CART_LIST_VARIABLES } from "./cart";
import { type CartNodeFragment, CartsDocument } from "./cart.generated";

const list = { query: CartsDocument, variables: DEFAULT_CART_LIST_VARIABLES };

/** The cart that was changed last leads. A list that nobody has loaded yet stays so. */
export const putFirstInCarts = (cache: ApolloCache, cart: CartNodeFragment) =>
  void cache.updateQuery(list, (data) => {
    if (!data?.carts) return undefined;
    const others = data.carts.nodes.filter(({ id }) => id !== cart.id);
    return { carts: { ...data.carts, nodes: [cart, ...others] } };
  });

/** What is paid for is no cart any more, and must not be offered for payment again while the server is asked. */
export const removePaidCart = (cache: ApolloCache, cartId: string) =>
  void cache.updateQuery(list, (data) => {
    if (!data?.carts) return undefined;
    return { carts: { ...data.carts, nodes: data.carts.nodes.filter(({ id }) => id !== cartId) } };
  });
