// The users' carts, one a store: for the carts themselves, the feed, saved lists and checkouts.
import { randomUUID } from "node:crypto";
import { isDeepStrictEqual } from "node:util";
import { chosenWith } from "./minis/velmoraBundles.mts";
import { type SampleVariant, storeById, stores, variantById } from "./samples/catalogue.mts";
import { specialProducts } from "./samples/productPages.mts";
import type { User } from "./sessions.mts";
import { userHistory } from "./state.mts";

export type CartLine = {
  id: string;
  variantId: string;
  quantity: number;
  sellingPlanId: string | null;
  attributes: unknown;
};
export type Cart = { id: string; storeId: string; lines: CartLine[]; discountCodes: string[] };

/** The store whose products the home feed shows as forgotten in the cart. */
const remembered = stores.find(({ name }) => name === "Copper Quince");

const newLine = (variantId: string, quantity: number, rest: Partial<CartLine> = {}): CartLine => ({
  id: randomUUID(),
  variantId,
  quantity,
  sellingPlanId: null,
  attributes: null,
  ...rest,
});

/** The last changed first. Known shoppers come back to one that they left. */
export const cartsOf = userHistory("carts", (user: User): Cart[] => {
  if (!user.email || !remembered) return [];
  const lines = remembered.products
    .slice(0, 3)
    .map(({ variants }) => newLine((variants[0] as SampleVariant).id, 1));
  return [{ id: `cart-${user.id}-${remembered.id}`, storeId: remembered.id, lines, discountCodes: [] }];
});

export const cartById = (user: User, id: string) => cartsOf(user).find((cart) => cart.id === id);
export const cartOfStore = (user: User, storeId: string) =>
  cartsOf(user).find((cart) => cart.storeId === storeId);

/** How many of a variant can be bought. Orders lower it. */
export function stockOf(variant: SampleVariant) {
  if (!variant.availableForSale) return 0;
  const product = variantById(variant.id)?.product;
  return specialProducts[product?.id ?? ""]?.stock ?? 40;
}

type Refusal = { code: string; message: string };
type Wish = {
  rezeId: string;
  variantId: string;
  quantity: number;
  sellingPlanId?: string;
  attributes?: unknown;
};

export function addToCart(user: User, { rezeId, variantId, quantity, ...line }: Wish): Cart | Refusal {
  const known = variantById(variantId);
  if (!storeById(rezeId)) return refusal("CART_REZE_INELIGIBLE", "This store can't sell here.");
  if (!known || known.product.store.id !== rezeId)
    return refusal("CART_PRODUCT_NOT_FOUND", "There is no such product.");
  if (quantity < 1) return refusal("CART_PRODUCT_QUANTITY_INVALID", "Choose at least one.");
  const stock = stockOf(known.variant);
  if (stock === 0) return refusal("CART_PRODUCT_OUT_OF_STOCK", "This product is sold out.");

  const carts = cartsOf(user);
  const cart = cartOfStore(user, rezeId) ?? {
    id: `cart-${user.id}-${rezeId}`,
    storeId: rezeId,
    lines: [],
    discountCodes: [],
  };
  const planId = line.sellingPlanId ?? null;
  const ofVariant = cart.lines.filter((each) => each.variantId === known.variant.id);
  // What was chosen for one of them doesn't hold for the other.
  const held = ofVariant.find(
    (each) => each.sellingPlanId === planId && isDeepStrictEqual(chosenFor(each), chosenFor(line)),
  );
  if (ofVariant.reduce((sum, each) => sum + each.quantity, quantity) > stock) {
    const code = ofVariant.length ? "CART_PRODUCT_STOCK_LIMIT_REACHED" : "CART_PRODUCT_NOT_ENOUGH_STOCK";
    return refusal(code, `Only ${stock} are left.`);
  }
  carts.splice(0, carts.length, cart, ...carts.filter((other) => other !== cart));
  for (const chosenId of chosenWith(line)) addToCart(user, { rezeId, variantId: chosenId, quantity });
  if (held) held.quantity += quantity;
  else
    cart.lines.unshift(
      newLine(known.variant.id, quantity, { sellingPlanId: planId, attributes: line.attributes }),
    );
  return cart;
}

/** None removes the line. Answers the cart, also an empty one. */
export function setQuantity(user: User, storeId: string, lineId: string, quantity: number): Cart | Refusal {
  const cart = cartOfStore(user, storeId);
  const line = cart?.lines.find(({ id }) => id === lineId);
  if (!cart) return refusal("CART_NOT_FOUND", "There is no such cart.");
  if (!line) return quantity === 0 ? cart : refusal("CART_LINE_ITEM_NOT_FOUND", "The line is gone.");
  const variant = variantById(line.variantId)?.variant;
  const inOtherLines = cart.lines
    .filter((other) => other !== line && other.variantId === line.variantId)
    .reduce((sum, other) => sum + other.quantity, 0);
  if (quantity + inOtherLines > (variant ? stockOf(variant) : 0)) {
    return refusal("CART_PRODUCT_NOT_ENOUGH_STOCK", "There aren't that many left.");
  }
  if (quantity > 0) line.quantity = quantity;
  else cart.lines = cart.lines.filter((other) => other !== line);
  return cart;
}

const chosenFor = ({ attributes }: { attributes?: unknown }) =>
  Array.isArray(attributes) && !attributes.length ? null : (attributes ?? null);

export const isRefusal = (answer: Cart | Refusal): answer is Refusal => "code" in answer;

/** When it is paid. */
export function emptyCart(user: User, id: string) {
  const carts = cartsOf(user);
  carts.splice(0, carts.length, ...carts.filter((cart) => cart.id !== id));
}

const refusal = (code: string, message: string): Refusal => ({ code, message });
