// What the users have bought: one state for the orders list, the order's page, receipts, returns and the feed.
import { returnCash } from "./cash.mts";
import { currencyOf } from "./currencies.mts";
import { packagesOf } from "./packages.mts";
import { unitPrice } from "./prices.mts";
import { type SampleStore, storeById } from "./samples/catalogue.mts";
import { carriers, sampleOrders } from "./samples/purchases.mts";
import { numberFrom } from "./samples/seeded.mts";
import { type User, users } from "./sessions.mts";
import { userHistory } from "./state.mts";

export type OrderLine = {
  id: string;
  variantId: string;
  quantity: number;
  cents: number;
  /** Default USD. All lines of an order have the same. */
  currency?: string;
  /** Of a subscription. */
  sellingPlanId?: string | null;
  /** What the buyer chose for it. */
  attributes?: unknown;
  hasNoPicture?: boolean;
};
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
  /** What offers and codes took off, in cents. */
  discount?: number;
  /** What the store's cash offer took off. */
  offer?: number;
  /** Default: the user's own. */
  checkoutEmail?: string;
  /** For what its packages don't tell, such as a refund. */
  status?: string;
  isPickup?: boolean;
  isArchived?: boolean;
  /** The user said so. */
  isMarkedAsDelivered?: boolean;
  /** Known by its number, and in no list. */
  isUnlisted?: boolean;
};

/** The newest first. */
export const ordersOf = userHistory("orders", (user: User): Order[] => sampleOrders(user));
export const orderById = (user: User, id: string) =>
  ordersOf(user).find((order) => order.id === (id.split("/").at(-1) ?? id));
export const storeOf = ({ storeId }: Order) => storeById(storeId) as SampleStore;

export const orderByCorvaneId = (user: User, id: string) =>
  ordersOf(user).find(({ corvaneOrderId }) => corvaneOrderId === id);

/** As stores' partners find it. The sample orders have the same numbers for everybody, so it takes the e-mail too. */
export function orderOfBuyer(corvaneOrderId: string, email: string) {
  for (const user of users().values()) {
    const order = user.email && !user.isDeleted && orderByCorvaneId(user, corvaneOrderId);
    if (order && (order.checkoutEmail ?? user.email) === email) return { user, order };
  }
}

/** The store gives back all that was paid. Answers whether there is such an order. */
export function refundOrder(user: User, id: string) {
  const order = orderById(user, id);
  if (order && order.status !== "refunded") {
    order.status = "refunded";
    returnCash(user, order.id);
  }
  return !!order;
}

type Purchase = Pick<Order, "storeId" | "checkoutId" | "cartId" | "discount" | "offer"> & {
  /** Those without a price cost what they cost now. */
  lines: (Pick<OrderLine, "variantId" | "quantity" | "sellingPlanId" | "attributes"> &
    Partial<Pick<OrderLine, "cents">>)[];
  /** Default: the shopper's. */
  currency?: string;
};

/** Once a checkout: whoever pays again gets the order that there is. */
export function placeOrder(
  user: User,
  { lines, currency = currencyOf(user).isoCode, ...purchase }: Purchase,
): Order {
  const { checkoutId } = purchase;
  const orders = ordersOf(user);
  const known = orders.find((order) => checkoutId !== null && order.checkoutId === checkoutId);
  if (known) return known;
  const id = String(500_000 + Number(user.id.slice(-4)) * 10 + orders.length);
  const order: Order = {
    id,
    number: `#${1000 + (numberFrom(id) % 9000)}`,
    corvaneOrderId: `7${id}`,
    lines: lines.map((line, index) => ({
      ...line,
      id: `${id}${index}`,
      cents: unitPrice(user, line),
      currency,
    })),
    createdAt: new Date().toISOString(),
    ...purchase,
  };
  orders.unshift(order);
  packagesOf(user).unshift({
    id: `9${id}`,
    orderId: id,
    name: null,
    status: "PREPARING",
    method: "SHIPPING",
    deliveredAt: null,
    expectedAt: null,
    lines: order.lines.map((line) => ({ line, quantity: line.quantity })),
    carrier: carriers[0] as (typeof carriers)[number],
    trackingCode: null,
    exceptions: [],
    events: [],
  });
  return order;
}
