import { usd } from "../carts.mts";
import { checkoutFromCart, createCheckout, orderOfCart } from "../checkouts.mts";
import { type Order, storeOf } from "../orders.mts";
import { variantById } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";

type LineItem = { variantId: string; quantity: number };

const totalOf = ({ lines }: Order) =>
  usd(lines.reduce((sum, { cents, quantity }) => sum + cents * quantity, 0));

const answers: Answers = {
  Query: {
    checkoutMethod: () => ({ name: "pay", flow: "verified" }),
    cartOrder: (_, { cartId }: { cartId: string }, { user }) => orderOfCart(user, cartId),
    checkoutReceipt: (_, { cartUuid }: { cartUuid: string }, { user }) => {
      const order = orderOfCart(user, cartUuid);
      if (!("lines" in order)) return order;
      return {
        __typename: "CheckoutReceipt",
        id: order.id,
        totalPrice: totalOf(order),
        reze: storeOf(order),
        productsData: order.lines.map(({ variantId }) => {
          const { variant, product } = variantById(variantId) ?? {};
          return {
            corvaneVariantId: variantId,
            title: product?.title,
            image: variant?.image ?? product?.images[0],
          };
        }),
        order,
      };
    },
  },
  Mutation: {
    checkoutWithCartCreate: (_, { rezeId }: { rezeId: string }, { user, origin }) =>
      checkoutFromCart(user, rezeId, origin),
    checkoutWithLineItemsCreate: (
      _,
      { rezeId, lineItems }: { rezeId: string; lineItems: LineItem[] },
      { user, origin },
    ) => createCheckout(user, { storeId: rezeId, lines: lineItems }, origin),
  },
};
export default answers;
