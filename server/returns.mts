// What the users send back. Each order knows its returns.
import { answerLine, price, taxOn } from "./answerOrder.mts";
import { type Order, type OrderLine, ordersOf } from "./orders.mts";
import { hasArrived, packagesOfOrder } from "./packages.mts";
import type { SampleStore } from "./samples/catalogue.mts";
import type { User } from "./sessions.mts";
import { userState } from "./state.mts";

export type Return = {
  id: string;
  orderId: string;
  status: "CANCELED" | "CLOSED" | "DECLINED" | "OPEN" | "REQUESTED";
  createdAt: string;
  closedAt: string | null;
  lines: { line: OrderLine; quantity: number; returnReason: string }[];
};

const STATUSES = ["OPEN", "CLOSED", "DECLINED", "CANCELED"] as const;

/** Known shoppers have one of each kind that is decided. */
const returnsOf = userState("returns", (user: User): Return[] => {
  if (!user.email) return [];
  const delivered = ordersOf(user).filter((order) => !order.status && order.lines.length > 1);
  return STATUSES.flatMap((status, index) => {
    const order = delivered[index + 1];
    const line = order?.lines[0];
    if (!order || !line) return [];
    const day = order.createdAt;
    const closedAt = status === "CLOSED" ? day : null;
    return {
      id: `gid://corvane/Return/${900 + index}`,
      orderId: order.id,
      status,
      createdAt: day,
      closedAt,
      lines: [{ line, quantity: 1, returnReason: "SIZE_TOO_LARGE" }],
    };
  });
});

export const returnsOfOrder = (user: User, { id }: Order) =>
  returnsOf(user).filter(({ orderId }) => orderId === id);

/** Without those that came to nothing. */
export const validReturnsOfOrder = (user: User, order: Order) =>
  returnsOfOrder(user, order).filter(({ status }) => status !== "DECLINED" && status !== "CANCELED");

/** The mini of the partner who takes a store's returns. The others take them in the app. */
export const returnsMiniOf = ({ name }: SampleStore): string | undefined =>
  ({ "Bluebell Apothecary": "dovetal", "Hartwell Lasts": "sarnet", "Lantern Quarter": "mallesk" })[name];

export const answerReturn = ({ lines, ...found }: Return) => ({
  ...found,
  returnLineItems: {
    nodes: lines.map(({ line, quantity, returnReason }) => ({
      id: `${found.id}-${line.id}`,
      quantity,
      returnReason,
      lineItem: answerLine(line),
    })),
  },
});

/** How many of a line have come, and aren't on their way back. */
function returnable(user: User, order: Order, { id }: OrderLine) {
  const arrived = order.isMarkedAsDelivered
    ? order.lines
    : packagesOfOrder(user, order)
        .filter(hasArrived)
        .flatMap(({ lines }) => lines.map(({ line }) => line));
  const returned = validReturnsOfOrder(user, order)
    .flatMap(({ lines }) => lines)
    .filter(({ line }) => line.id === id)
    .reduce((sum, { quantity }) => sum + quantity, 0);
  const line = arrived.find((each) => each.id === id);
  return { hasArrived: !!line, returned, left: line ? line.quantity - returned : 0 };
}

export function returnInformation(user: User, order: Order) {
  const lines = order.lines.map((line) => ({ line, ...returnable(user, order, line) }));
  return {
    hasReturnPromise: true,
    returnableLineItems: {
      nodes: lines
        .filter(({ left }) => left > 0)
        .map(({ line, left }) => ({
          quantity: left,
          lineItem: { ...answerLine(line), sourceLineItemId: line.id },
        })),
    },
    nonReturnableLineItems: {
      nodes: lines
        .filter(({ left }) => left <= 0)
        .map(({ line, returned }) => ({
          quantityDetails: [{ quantity: line.quantity, reason: returned ? "RETURNED" : "UNFULFILLED" }],
          lineItem: answerLine(line),
        })),
    },
  };
}

export type ReturnedQuantity = { sourceLineItemId: string; quantity: number };

/** Nothing where the order has fewer of something than shall go back. */
export function linesToReturn<Wish extends ReturnedQuantity>(user: User, order: Order, wishes: Wish[]) {
  const found = wishes.flatMap((wish) => {
    const line = order.lines.find(({ id }) => id === wish.sourceLineItemId);
    const isPossible = line && wish.quantity > 0 && wish.quantity <= returnable(user, order, line).left;
    return isPossible ? { line, wish } : [];
  });
  return wishes.length > 0 && found.length === wishes.length ? found : undefined;
}

/** Undefined where the order has fewer of something than shall go back. */
export function requestReturn(
  user: User,
  order: Order,
  wishes: (ReturnedQuantity & { returnReason: string })[],
): Return | undefined {
  const lines = linesToReturn(user, order, wishes);
  if (!lines) return undefined;
  const made: Return = {
    id: `gid://corvane/Return/${1000 + returnsOf(user).length}`,
    orderId: order.id,
    status: "REQUESTED",
    createdAt: new Date().toISOString(),
    closedAt: null,
    lines: lines.map(({ line, wish }) => ({
      line,
      quantity: wish.quantity,
      returnReason: wish.returnReason,
    })),
  };
  returnsOf(user).unshift(made);
  return made;
}

const RETURN_SHIPPING = 495;

/** Money back is negative, fees are positive. */
export function financialSummary(order: Order, lines: { line: OrderLine; wish: ReturnedQuantity }[]) {
  const goods = order.lines.reduce((sum, { cents, quantity }) => sum + cents * quantity, 0);
  const returned = lines.reduce((sum, { line, wish }) => sum + line.cents * wish.quantity, 0);
  // Nobody gets back more than they paid.
  const subtotal = Math.round((returned * (goods - (order.discount ?? 0))) / goods);
  const tax = taxOn(order, subtotal);
  const money = (cents: number) => price(cents, lines[0]?.line);
  return {
    returnSubtotal: money(-subtotal),
    returnTotalTax: money(-tax),
    restockingFeeSubtotal: money(0),
    returnShippingFeeSubtotal: money(RETURN_SHIPPING),
    returnTotal: money(RETURN_SHIPPING - subtotal - tax),
  };
}
