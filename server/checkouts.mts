// Checkouts, from the press on "pay" to the order.
import { randomUUID } from "node:crypto";
import { cartOfStore, emptyCart } from "./carts.mts";
import { answerOrder, type Order, placeOrder } from "./orders.mts";
import { walletOf } from "./payWallet.mts";
import type { Purchase } from "./prices.mts";
import { storeById, stores, variantById } from "./samples/catalogue.mts";
import { specialProducts } from "./samples/productPages.mts";
import { type User, users } from "./sessions.mts";
import { runState } from "./state.mts";

export type Checkout = Purchase & {
  id: string;
  userId: string;
  cartId: string | null;
  order?: Order;
};

export const checkouts = runState("checkouts", () => new Map<string, Checkout>());

/** Some store sells only on its own page. */
const webStore = stores.find(({ name }) => name === "Tidepool Sunday");

const refusal = (code: string, message: string) => ({ checkout: null, userErrors: [{ code, message }] });

export function createCheckout(
  user: User,
  { storeId, lines, discountCodes, cartId = null }: Purchase & { cartId?: string | null },
  origin: string,
) {
  const store = storeById(storeId);
  if (!store) return refusal("REZE_NOT_ELIGIBLE", "This store can't sell here.");
  if (!lines.length) return refusal("CART_UNAVAILABLE", "There is nothing to pay.");
  for (const { variantId, quantity } of lines) {
    const found = variantById(variantId);
    if (!found) return refusal("CART_PRODUCT_NOT_FOUND", "A product is gone.");
    if (!found.variant.availableForSale)
      return refusal("CART_PRODUCT_OUT_OF_STOCK", "A product is sold out.");
    const limit = specialProducts[found.product.id]?.maximumPerUser;
    if (limit && quantity > limit)
      return refusal("PURCHASE_LIMIT_EXCEEDED", "That is more than each buyer may have.");
  }
  const bought = { storeId: store.id, lines, discountCodes };
  const checkout: Checkout = { id: randomUUID(), userId: user.id, cartId, ...bought };
  checkouts().set(checkout.id, checkout);
  return {
    checkout: {
      id: checkout.id,
      url: `${origin}/checkouts/${checkout.id}/tovopay`,
      cartId,
      isTovoPay: store !== webStore,
      payJsonParams: null,
    },
    method: { name: store === webStore ? "web" : "pay", flow: flowOf(user) },
    userErrors: [],
  };
}

function flowOf(user: User) {
  const { phone, status } = walletOf(user);
  if (!phone) return "new_user";
  return status === "must_confirm_phone_number" ? "sms" : "verified";
}

export const checkoutFromCart = (user: User, storeId: string, origin: string) => {
  const cart = cartOfStore(user, storeId);
  // As the cart is now: what changes in it later isn't paid.
  const lines = cart?.lines.map((line) => ({ ...line })) ?? [];
  const discountCodes = cart?.discountCodes;
  return createCheckout(user, { storeId, lines, discountCodes, cartId: cart?.id }, origin);
};

/** Pressed twice, or after a lost answer, it is still one order. */
export function payCheckout(id: string): Order | undefined {
  const checkout = checkouts().get(id);
  const user = checkout && users().get(checkout.userId);
  if (!checkout || !user) return undefined;
  const { storeId, cartId, lines, discountCodes } = checkout;
  checkout.order ??= placeOrder(user, { storeId, cartId, checkoutId: id, lines, discountCodes });
  if (cartId) emptyCart(user, cartId);
  return checkout.order;
}

const asked = runState("cartOrdersAsked", () => new Set<string>());

/** The order takes a moment: the first question for it comes too early. */
export function orderOfCart(user: User, cartId: string) {
  const paid = [...checkouts().values()].find(
    (checkout) => checkout.cartId === cartId && checkout.userId === user.id && checkout.order,
  );
  if (paid?.order && asked().has(paid.id)) return answerOrder(user, paid.order);
  if (paid) asked().add(paid.id);
  return { __typename: "PollingInfo", waitMillis: 400, shouldRetry: true };
}
