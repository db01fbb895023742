// Checkouts, from the press on "pay" to the order.
import { randomUUID } from "node:crypto";
import { answerOrder } from "./answerOrder.mts";
import { cartOfStore, emptyCart } from "./carts.mts";
import { balanceOf, cashBackRateOf, moveCash, rewardsFor } from "./cash.mts";
import { type Order, placeOrder } from "./orders.mts";
import { walletOf } from "./payWallet.mts";
import { type PurchaseLine, priceOf, unitPrice } from "./prices.mts";
import { type SampleStore, storeById, stores, variantById } from "./samples/catalogue.mts";
import { specialProducts } from "./samples/productPages.mts";
import { type User, users } from "./sessions.mts";
import { runState } from "./state.mts";

export type Checkout = {
  id: string;
  userId: string;
  storeId: string;
  cartId: string | null;
  lines: (PurchaseLine & { cents: number })[];
  discountCodes: string[];
  /** The shopper's when they came: all its sums are in it. */
  currency: string;
  /** What offers and codes take off. */
  discount: number;
  /** What the store's cash offer takes off the rest. */
  offer: number;
  /** What it will bring, in cents of a dollar. */
  earned: number;
  order?: Order;
};

export const checkouts = runState("checkouts", () => new Map<string, Checkout>());

/** Some store sells only on its own page. */
const webStore = stores.find(({ name }) => name === "Tidepool Sunday");

const refusal = (code: string, message: string) => ({ checkout: null, userErrors: [{ code, message }] });

type Wish = {
  storeId: string;
  lines: PurchaseLine[];
  cartId?: string | null;
  discountCodes?: string[] | null;
};

export function createCheckout(
  user: User,
  { storeId, lines, cartId = null, discountCodes = [] }: Wish,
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
  const codes = discountCodes ?? [];
  const { before, after, currency } = priceOf(user, { storeId, lines, discountCodes: codes });
  const checkout: Checkout = {
    id: randomUUID(),
    userId: user.id,
    storeId: store.id,
    cartId,
    lines: lines.map((line) => ({ ...line, cents: unitPrice(user, line) })),
    discountCodes: codes,
    currency,
    discount: before - after,
    ...rewardsFor(user, store, after),
  };
  checkouts().set(checkout.id, checkout);
  return {
    checkout: {
      id: checkout.id,
      url: `${origin}/checkouts/${checkout.id}/tovopay`,
      cartId,
      isTovoPay: store !== webStore,
      payJsonParams: null,
    },
    method: methodOf(user, store),
    userErrors: [],
  };
}

/** How the user pays at a store. */
export const methodOf = (user: User, store: SampleStore | undefined) => ({
  name: store === webStore ? "web" : "pay",
  flow: flowOf(user),
});

function flowOf(user: User) {
  const { phone, status } = walletOf(user);
  if (!phone) return "new_user";
  return status === "must_confirm_phone_number" ? "sms" : "verified";
}

export const checkoutFromCart = (user: User, storeId: string, origin: string) => {
  const cart = cartOfStore(user, storeId);
  const lines =
    cart?.lines.map(({ variantId, quantity, sellingPlanId, attributes }) => ({
      variantId,
      quantity,
      sellingPlanId,
      attributes,
    })) ?? [];
  return createCheckout(
    user,
    { storeId, lines, cartId: cart?.id, discountCodes: cart?.discountCodes },
    origin,
  );
};

/** What there is to pay, and how much of it the shopper's cash can. That is dollars, and pays nothing else. */
export function dueOf({ userId, lines, discount, offer, currency }: Checkout) {
  const user = users().get(userId);
  const due = lines.reduce((sum, { cents, quantity }) => sum + cents * quantity, -discount - offer);
  const canUseCash = user && cashBackRateOf(user) > 0 && currency === "USD";
  return { due, cash: canUseCash ? Math.min(due, Math.max(0, balanceOf(user))) : 0 };
}

/** Pressed twice, or after a lost answer, it is still one order. */
export function payCheckout(id: string, { spendsCash = false } = {}): Order | undefined {
  const checkout = checkouts().get(id);
  const user = checkout && users().get(checkout.userId);
  if (!checkout || !user) return undefined;
  if (checkout.order) return checkout.order;
  const { storeId, cartId, lines, currency, discount, offer, earned } = checkout;
  const { cash } = dueOf(checkout);
  const order = placeOrder(user, { storeId, cartId, checkoutId: id, lines, currency, discount, offer });
  checkout.order = order;
  if (spendsCash && cash)
    moveCash(user, { event: "REDEEMED", cents: -cash, resource: "REDEMPTION", orderId: order.id });
  if (earned)
    moveCash(user, { event: "PENDING", cents: earned, resource: "CASHBACK_REWARD", orderId: order.id });
  if (cartId) emptyCart(user, cartId);
  return order;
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
