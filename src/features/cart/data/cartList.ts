import type { ApolloCache } from "@apollo/client";
import type { CartNodeFragment } from "@/shop/cart/cart.generated";
import { DEFAULT_CART_LIST_VARIABLES } from "./cart";
import { CartsDocument } from "./cart.generated";

const list = { query: CartsDocument, variables: DEFAULT_CART_LIST_VARIABLES };

/** The cart that was changed last leads. A list that nobody has loaded yet stays so. */
export const putFirstInCarts = (cache: ApolloCache, cart: CartNodeFragment) =>
  void cache.updateQuery(list, (data) => {
    if (!data?.carts) return undefined;
    const others = data.carts.nodes.filter(({ id }) => id !== cart.id);
    return { carts: { ...data.carts, nodes: [cart, ...others] } };
  });

/**
 * What is paid for is no cart any more: neither the carts nor a feed may offer it for payment again while the server is
 * asked.
 */
export const emptyPaidCart = (cache: ApolloCache, cartId: string) =>
  void cache.modify<{ lines: { nodes: readonly unknown[] } | null; totalQuantity: number | null }>({
    id: cache.identify({ __typename: "Cart", id: cartId }),
    fields: { lines: (lines) => lines && { ...lines, nodes: [] }, totalQuantity: () => 0 },
  });
