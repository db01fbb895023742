import { answerOrder } from "../answerOrder.mts";
import { checkoutFromCart, createCheckout, methodOf, orderOfCart } from "../checkouts.mts";
import { chosenWith } from "../minis/velmoraBundles.mts";
import { orderByCorvaneId, orderById } from "../orders.mts";
import { productById, storeById, variantById } from "../samples/catalogue.mts";
import type { Answers } from "../schema.mts";

type LineItem = {
  variantId: string;
  quantity: number;
  sellingPlanId?: string | null;
  attributes?: unknown;
};

const answers: Answers = {
  Query: {
    checkoutMethod: (_, { brokerId, productId }, { user }) =>
      methodOf(user, brokerId ? storeById(brokerId) : productById(productId ?? "")?.store),
    order: (_, { id }: { id: string }, { user }) => {
      const order = orderById(user, id);
      return order ? answerOrder(user, order) : null;
    },
    orderByCorvaneOrderId: (_, { corvaneOrderId }: { corvaneOrderId: string }, { user }) => {
      const order = orderByCorvaneId(user, corvaneOrderId);
      return order ? answerOrder(user, order) : null;
    },
    cartOrder: (_, { cartId }: { cartId: string }, { user }) => orderOfCart(user, cartId),
    checkoutReceipt: (_, { cartUuid }: { cartUuid: string }, { user }) => {
      const order = orderOfCart(user, cartUuid);
      if (!("reze" in order)) return order;
      return {
        __typename: "CheckoutReceipt",
        id: order.id,
        totalPrice: order.totalPrice,
        reze: order.reze,
        productsData: order.lineItems.nodes,
        order,
      };
    },
  },
  Mutation: {
    checkoutWithCartCreate: (_, { rezeId }: { rezeId: string }, { user, origin }) =>
      checkoutFromCart(user, rezeId, origin),
    checkoutWithLineItemsCreate: (
      _,
      {
        rezeId,
        lineItems,
        discountCodes,
      }: { rezeId: string; lineItems: LineItem[]; discountCodes?: string[] | null },
      { user, origin },
    ) => {
      const lines = lineItems.flatMap(({ variantId, quantity, sellingPlanId, attributes }) => [
        // Minis name it by its global id.
        {
          variantId: variantById(variantId)?.variant.id ?? variantId,
          quantity,
          sellingPlanId,
          attributes,
        },
        ...chosenWith({ attributes }).map((chosenId) => ({ variantId: chosenId, quantity })),
      ]);
      return createCheckout(user, { storeId: rezeId, lines, discountCodes }, origin);
    },
  },
};
export default answers;
