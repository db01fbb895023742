// What the users have bought: one state for the orders list, the order's page, receipts, returns and the feed.
import { usd } from "./carts.mts";
import { walletOf } from "./payWallet.mts";
import { type SampleStore, storeById, variantById } from "./samples/catalogue.mts";
import { numberFrom } from "./samples/seeded.mts";
import type { User } from "./sessions.mts";
import { userState } from "./state.mts";

export type OrderLine = { id: string; variantId: string; quantity: number; cents: number };
export type Order = {
  id: string;
  /** What the buyer knows it by. */
  number: string;
  corvaneOrderId: string;
  storeId: string;
  lines: OrderLine[];
  createdAt: string;
  checkoutId: string | null;
  cartId: string | null;
};

/** The newest first. */
export const ordersOf = userState("orders", (_: User): Order[] => []);
export const orderById = (user: User, id: string) =>
  ordersOf(user).find((order) => order.id === (id.split("/").at(-1) ?? id));
export const storeOf = ({ storeId }: Order) => storeById(storeId) as SampleStore;

export const orderByCorvaneId = (user: User, id: string) =>
  ordersOf(user).find(({ corvaneOrderId }) => corvaneOrderId === id);

/** An order with its fields as the app asks for them. */
export function answerOrder(user: User, order: Order) {
  const { id, number, corvaneOrderId, createdAt } = order;
  const { addresses, cards } = walletOf(user);
  const total = usd(order.lines.reduce((sum, { cents, quantity }) => sum + cents * quantity, 0));
  const card = cards[0]?.paymentCard ?? { brand: "VISA", lastDigits: "4242" };
  return {
    __typename: "Order",
    id,
    name: number,
    orderNumber: number,
    corvaneOrderId,
    createdAt,
    loading: false,
    referral: false,
    hasMinisEnabled: false,
    reze: storeOf(order),
    displayStatus: "paid",
    archived: false,
    displayAsPastOrder: false,
    deliveryType: "delivery",
    shippingMethod: "Standard",
    shippingAddress: addresses.find(({ userPreferred }) => userPreferred)?.address ?? null,
    totalItemCount: order.lines.reduce((sum, { quantity }) => sum + quantity, 0),
    lineItems: { nodes: order.lines.map(answerLine) },
    totalPrice: total,
    totalPriceAfterOfferApplied: total,
    tovoCashEarned: null,
    tovoCashRedemptions: [],
    orderPayments: [
      {
        id: `payment-${id}`,
        paymentMethod: "payment_card",
        paymentMethodName: card.brand === "VISA" ? "Visa" : "Mastercard",
        paymentAmount: total,
        details: { __typename: "PaymentCard", ...card },
      },
    ],
  };
}

function answerLine({ id, variantId, quantity, cents }: OrderLine) {
  const { variant, product } = variantById(variantId) ?? {};
  const variantTitle = variant && variant.title !== "Default" ? variant.title : null;
  return {
    id,
    corvaneProductId: product?.id,
    corvaneVariantId: variantId,
    title: [product?.title, variantTitle].filter(Boolean).join(", "),
    productTitle: product?.title,
    variantTitle,
    image: variant?.image ?? product?.images[0] ?? null,
    quantity,
    unitPrice: usd(cents),
    totalPrice: usd(cents * quantity),
  };
}

type Purchase = Pick<Order, "storeId" | "checkoutId" | "cartId"> & {
  lines: { variantId: string; quantity: number }[];
};

/** Once a checkout: whoever pays again gets the order that there is. */
export function placeOrder(user: User, { storeId, checkoutId, cartId, lines }: Purchase): Order {
  const orders = ordersOf(user);
  const known = orders.find((order) => checkoutId !== null && order.checkoutId === checkoutId);
  if (known) return known;
  const id = String(500_000 + Number(user.id.slice(-4)) * 10 + orders.length);
  const order: Order = {
    id,
    number: `#${1000 + (numberFrom(id) % 9000)}`,
    corvaneOrderId: `7${id}`,
    storeId,
    lines: lines.map(({ variantId, quantity }, index) => ({
      id: `${id}${index}`,
      variantId,
      quantity,
      cents: Math.round(Number(variantById(variantId)?.variant.price.amount ?? 0) * 100),
    })),
    createdAt: new Date().toISOString(),
    checkoutId,
    cartId,
  };
  orders.unshift(order);
  return order;
}
