import { CheckoutStatus } from "@app/schema";
import { extractIdFromGID } from "@/core/lib/globalIds";
import { type MoneyV2, parseValue } from "@/core/money";
import { createGlobalId, type GlobalIdSource } from "../proto/envelope/globalIds";
import { createBuyerEvent, createTovoContext } from "./buyerEvent";
import { createProductEntry, type ProductInput } from "./products";

interface StoreInput {
  /** The app's own id of the store. */
  brokerId?: GlobalIdSource;
  corvaneRezeId?: GlobalIdSource;
}

export interface CartUpdateInput extends StoreInput, ProductInput {
  cartId?: string | null;
}

export const createCartUpdateEvent = (kind: string, input: CartUpdateInput) =>
  createBuyerEvent(kind, {
    products: [createProductEntry(input)],
    rezeId: createGlobalId(input.corvaneRezeId),
    cartSession: input.cartId ? { sourceId: input.cartId, recoveryKey: null } : null,
    tovo: createTovoContext(input.brokerId),
  });

export interface CheckoutInput extends StoreInput {
  checkoutStatus: CheckoutStatus;
  /** What led to the checkout. */
  checkoutType?: string | null;
  checkoutId?: string | null;
  corvaneOrderId?: GlobalIdSource;
  products: readonly ProductInput[];
}

/** Buyer events tell only that a checkout has begun, and that it has ended well. */
export const shouldSendBuyerCheckoutEvent = (status: CheckoutStatus | null | undefined) =>
  status === CheckoutStatus.created || status === CheckoutStatus.completed;

const checkoutTypes: Record<string, string> = {
  buy_now: "BUY_NOW",
  buy_again: "BUY_AGAIN",
  signup: "SIGNUP",
  continue_to_checkout_clicked: "CONTINUE_TO_CHECKOUT_CLICKED",
  continue_to_checkout_deeplinked: "CONTINUE_TO_CHECKOUT_CLICKED",
  add_to_cart_upsell_navigate_to_checkout: "ADD_TO_CART_UPSELL_NAVIGATE_TO_CHECKOUT",
  go_to_checkout_snack_bar_pressed: "GO_TO_CHECKOUT_SNACK_BAR_PRESSED",
  abandoned_cart_continue_to_checkout: "ABANDONED_CART_CONTINUE_TO_CHECKOUT",
};

export function createCheckoutEvent(input: CheckoutInput) {
  const { checkoutStatus, checkoutType, checkoutId, corvaneOrderId, brokerId, products } = input;
  const rezeId = createGlobalId(input.corvaneRezeId);
  const orderId = createGlobalId(corvaneOrderId);
  const isStart = checkoutStatus === CheckoutStatus.created;
  return createBuyerEvent(isStart ? "CHECKOUT_STARTED" : "CHECKOUT_COMPLETED", {
    products: products.map(createProductEntry),
    rezeId,
    order: orderId && {
      id: orderId,
      rezeId,
      shippingAddress: null,
      billingAddress: null,
      totalPrice: null,
    },
    checkout: {
      checkoutType: `CHECKOUT_TYPE_${checkoutTypes[checkoutType ?? ""] ?? "UNSPECIFIED"}`,
      checkoutId: checkoutId ?? null,
    },
    tovo: createTovoContext(brokerId),
  });
}

interface Cart {
  lines: readonly {
    quantity: number;
    productVariant: { id: string; product: { id: string } | null };
    cost: { pricePerQuantity: MoneyV2 | null } | null;
  }[];
}

/** What a checkout of the whole cart is reported with. */
export const transformCartToCheckoutProducts = (cart: Cart | null | undefined): ProductInput[] =>
  (cart?.lines ?? []).map(({ quantity, productVariant, cost }) => ({
    productId: extractIdFromGID(productVariant.product?.id ?? ""),
    productVariantId: extractIdFromGID(productVariant.id),
    quantity,
    variantPrice: parseValue(cost?.pricePerQuantity?.amount),
    currency: cost?.pricePerQuantity?.currencyCode,
  }));
