// By when the orders were to arrive, and what the app pays where it stood by that day and they came late.
import { moveCash } from "./cash.mts";
import { moneyIn } from "./currencies.mts";
import { type Order, type OrderLine, orderById } from "./orders.mts";
import { hasArrived, packagesOfOrder } from "./packages.mts";
import { walletOf } from "./payWallet.mts";
import { variantById } from "./samples/catalogue.mts";
import { shippingOf } from "./samples/shipping.mts";
import type { User } from "./sessions.mts";
import { userState } from "./state.mts";

type Promised = {
  status: "ELIGIBLE" | "INELIGIBLE" | "REDEEMED";
  /** After the order was placed. */
  days: number;
  cents?: number;
  /** Only a text tells the day. */
  hasNoTime?: boolean;
};

/** One in each state, by the order's id. */
const samples: Record<string, Promised> = {
  "1": { status: "INELIGIBLE", days: 5 },
  "3": { status: "ELIGIBLE", days: 2, cents: 500 },
  "11": { status: "REDEEMED", days: 2, cents: 500 },
  "12": { status: "INELIGIBLE", days: 6 },
  "13": { status: "ELIGIBLE", days: 3 },
  "14": { status: "REDEEMED", days: 3 },
  "17": { status: "INELIGIBLE", days: 4, hasNoTime: true },
};

const DAY = 86_400_000;
/** Where nobody has named the sum beforehand. */
const USUAL_CENTS = 500;

/** The orders whose promise has been paid out. */
const redeemed = userState("redeemedPromises", (_: User) => new Set<string>());

const productOf = ({ lines }: Order) => variantById(lines[0]?.variantId ?? "")?.product;

/** Only one order has items that travel in different ways. */
export const agreementOf = ({ id }: Pick<OrderLine, "id">) => {
  const method = id === "100" ? "Express" : "Standard";
  return {
    id: `agreement-${method}`,
    corvaneDeliveryAgreementId: `agreement-${method}`,
    shippingMethod: method,
  };
};

function promised(order: Order): Promised | undefined {
  const sample = samples[order.id];
  // What was just bought comes as the product's page said.
  if (sample || !order.checkoutId) return sample;
  const product = productOf(order);
  const shipping = product && shippingOf(product);
  return shipping?.promise === "tovo_promise" ? { status: "INELIGIBLE", days: shipping.days[1] } : undefined;
}

const dayOf = ({ createdAt }: Order, days: number) => new Date(Date.parse(createdAt) + days * DAY);

export function promisesOf(user: User, order: Order, origin: string) {
  const promise = promised(order);
  if (!promise) return [];
  const { days, cents, hasNoTime } = promise;
  const by = dayOf(order, days);
  return [
    {
      id: `promise-${order.id}`,
      handle: "TOVO_PROMISE",
      status: redeemed(user).has(order.id) ? "REDEEMED" : promise.status,
      deliveryAgreement: order.lines[0] ? agreementOf(order.lines[0]) : null,
      maximumEstimatedDeliveryTime: hasNoTime ? null : by.toISOString(),
      formattedPromisedDeliveryDate: by.toLocaleDateString("en-US", { month: "long", day: "numeric" }),
      eligibleAmount: cents ? moneyIn("USD", cents) : null,
      logoUrl: `${origin}/cdn/tovo-promise.svg`,
    },
  ];
}

/** Null once it is there, and for what nobody can tell. */
export function estimateOf(user: User, order: Order) {
  const product = productOf(order);
  const shipping = product && shippingOf(product);
  const onTheirWay = packagesOfOrder(user, order).filter((found) => !hasArrived(found));
  if (!shipping || shipping.isUnknown || !onTheirWay.length) return null;
  // The carrier knows better than the store did.
  const told = onTheirWay.flatMap(({ expectedAt }) => expectedAt ?? []).sort();
  return told.at(-1) ?? dayOf(order, shipping.days[1]).toISOString();
}

const refusal = (code: string, message: string) => ({
  brandedPromise: null,
  userErrors: [{ code, message }],
});

/** Asked again after a lost answer, it is paid out once. */
export function claimPromise(user: User, orderId: string, promiseId: string, origin: string) {
  const order = orderById(user, orderId);
  if (!order) return refusal("ORDER_NOT_FOUND", "There is no such order.");
  const promise = promisesOf(user, order, origin).find(({ id }) => id === promiseId);
  if (!promise) return refusal("BRANDED_PROMISE_FOR_ORDER_NOT_FOUND", "Nothing was promised for this order.");
  if (promise.status === "INELIGIBLE") return refusal("CLAIM_FAILED", "This order came in time.");
  if (!walletOf(user).cards.length) return refusal("CLAIM_FAILED", "Add a payment card first.");
  if (!redeemed(user).has(order.id) && promise.status === "ELIGIBLE") {
    moveCash(user, {
      event: "BUYER_COMPENSATION",
      cents: promised(order)?.cents ?? USUAL_CENTS,
      resource: "BUYER_COMPENSATION_REWARD",
      orderId: order.id,
    });
  }
  redeemed(user).add(order.id);
  return { brandedPromise: { ...promise, status: "REDEEMED" }, userErrors: [] };
}
