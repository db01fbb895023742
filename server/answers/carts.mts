import {
  addToCart,
  type Cart,
  type CartLine,
  cartById,
  cartOfStore,
  cartsOf,
  isRefusal,
  setQuantity,
  stockOf,
} from "../carts.mts";
import { moneyIn } from "../currencies.mts";
import { type Paging, page } from "../page.mts";
import { planOf, priceOf } from "../prices.mts";
import { cartOffersOf } from "../samples/cartOffers.mts";
import { type Money, type SampleStore, storeById, variantById } from "../samples/catalogue.mts";
import type { Answers, Context } from "../schema.mts";
import type { User } from "../sessions.mts";

/** The feed knows a cart by its store alone. */
type AnyCart = Partial<Cart> & { id: string; reze?: SampleStore };

/** It leaves the shopper alone. */
const recommendsNothing = (store: SampleStore) => store.name === "Ottilie & Wrenfield";

const whole = (cart: AnyCart, { user }: Context): Cart => {
  const known = cartById(user, cart.id) ?? (cart.reze && cartOfStore(user, cart.reze.id));
  return known ?? { storeId: cart.reze?.id ?? "", lines: [], discountCodes: [], ...cart };
};
const ofCart =
  <Value,>(read: (cart: Cart, user: User) => Value) =>
  (cart: AnyCart, _: unknown, context: Context) =>
    read(whole(cart, context), context.user);

const payload = (answer: ReturnType<typeof addToCart>) =>
  isRefusal(answer) ? { cart: null, userErrors: [answer] } : { cart: answer, userErrors: [] };

const answers: Answers = {
  Query: {
    carts: (_, { first, after }: Paging, { user }) => page(cartsOf(user), first, after),
  },
  Mutation: {
    cartLineItemAdd: (_, { input }: { input: Parameters<typeof addToCart>[1] }, { user }) =>
      payload(addToCart(user, input)),
    cartLineItemSet: (
      _,
      { rezeId, lineItemId, quantity }: { rezeId: string; lineItemId: string; quantity: number },
      { user },
    ) => payload(setQuantity(user, rezeId, lineItemId, quantity)),
    cartDiscountCodesUpdate: (
      _,
      { rezeId, discountCodes }: { rezeId: string; discountCodes: string[] },
      { user },
    ) => {
      const cart = cartOfStore(user, rezeId);
      if (!cart)
        return { cart: null, userErrors: [{ code: "CART_NOT_FOUND", message: "There is no such cart." }] };
      cart.discountCodes = [...new Set(discountCodes)];
      return { cart };
    },
  },

  Cart: {
    id: ofCart(({ id }) => id),
    reze: ofCart(({ storeId }) => storeById(storeId) ?? null),
    cartType: () => "native",
    totalQuantity: ofCart(({ lines }) => lines.reduce((sum, { quantity }) => sum + quantity, 0)),
    updatedByFlow: ofCart(({ storeId }) =>
      storeById(storeId)?.name === "Saltgrass Row" ? "CART_SYNC" : null,
    ),
    cartCost: ofCart((cart, user) => {
      const { after, currency } = priceOf(user, cart);
      return { subtotalPrice: moneyIn(currency, after), totalPrice: moneyIn(currency, after) };
    }),
    cartMetadata: ofCart((cart, user) => {
      const { before, currency } = priceOf(user, cart);
      return { originalSubtotalPrice: moneyIn(currency, before) };
    }),
    lines: ofCart((cart, user) => {
      const { lineReductions, currency } = priceOf(user, cart);
      const nodes = cart.lines.map((line, index) => {
        const cents = lineReductions[index];
        return { ...line, reduction: cents ? moneyIn(currency, cents) : null };
      });
      return { nodes };
    }),
    discountAllocations: ofCart((cart, user) => {
      const { allocations, currency } = priceOf(user, cart);
      return allocations.map(({ code, cents }) => ({
        __typename: code ? "CartCodeDiscountAllocation" : "CartAutomaticDiscountAllocation",
        code,
        discountedAmount: moneyIn(currency, cents),
      }));
    }),
    warnings: ofCart((cart, user) => {
      const honoured = priceOf(user, cart).allocations.map(({ code }) => code);
      return cart.discountCodes.every((code) => honoured.includes(code))
        ? []
        : [{ code: "DISCOUNT_CODE_NOT_HONOURED", message: "One of your codes can't be used here." }];
    }),
    offers: ofCart((cart, user) => {
      const store = storeById(cart.storeId);
      return store ? cartOffersOf(store, user, priceOf(user, cart).after) : [];
    }),
    recommendations: ofCart(({ storeId, lines }) => {
      const held = new Set(lines.map(({ variantId }) => variantById(variantId)?.product.id));
      const store = storeById(storeId);
      if (!store || recommendsNothing(store)) return [];
      return store.products
        .filter(({ id }) => !held.has(id))
        .slice(0, 4)
        .map((product) => ({
          id: `recommended-${product.id}`,
          discoveryProduct: product,
          storefrontVariant: product.variants.find(({ availableForSale }) => availableForSale) ?? null,
        }));
    }),
  },
  CartLine: {
    status: ({ variantId, quantity }: CartLine) => {
      const variant = variantById(variantId)?.variant;
      const stock = variant ? stockOf(variant) : 0;
      if (!variant) return "unavailable";
      if (stock === 0) return "out_of_stock";
      return quantity > stock ? "not_enough_in_stock" : "available";
    },
    warnings: () => [],
    cost: ({ reduction, ...line }: CartLine & { reduction?: Money | null }) => ({
      pricePerQuantity: planOf(line)?.price ?? variantById(line.variantId)?.variant.price ?? null,
      discountAmount: reduction ?? null,
    }),
    productVariant: ({ variantId }: CartLine) => variantById(variantId)?.variant,
    sellingPlanAllocation: (line: CartLine) => planOf(line) ?? null,
  },
};
export default answers;
