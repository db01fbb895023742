// What the users have bought: one state for the orders list, the order's page, receipts, returns and the feed.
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
