// An order as the app is told of it: how far it is, what is in it, what it cost and how it was paid.
import { cashOfOrder, moneyOfMovement } from "./cash.mts";
import { moneyIn } from "./currencies.mts";
import { type Order, type OrderLine, storeOf } from "./orders.mts";
import { answerPackage, hasArrived, hasJustCome, packagesOfOrder } from "./packages.mts";
import { walletOf } from "./payWallet.mts";
import { planOf } from "./prices.mts";
import { variantById } from "./samples/catalogue.mts";
import type { User } from "./sessions.mts";

/** How far the whole order is: what its packages have in common. */
export function displayStatus(user: User, order: Order) {
  if (order.status) return order.status;
  if (order.isMarkedAsDelivered) return order.isPickup ? "picked_up" : "delivered";
  const packages = packagesOfOrder(user, order);
  const statuses = new Set(packages.map(({ status }) => status));
  if (packages.every(({ status }) => status === "PREPARING")) return "paid";
  if (unpacked(user, order).length) return "in_transit";
  if (packages.every(hasArrived)) return order.isPickup ? "picked_up" : "delivered";
  if (statuses.has("READY_FOR_PICK_UP")) return "ready_for_pickup";
  return statuses.size === 1 && statuses.has("OUT_FOR_DELIVERY") ? "out_for_delivery" : "in_transit";
}

/** The lines that no package holds yet. */
function unpacked(user: User, order: Order) {
  const packed = new Set(
    packagesOfOrder(user, order).flatMap(({ lines }) => lines.map(({ line }) => line.id)),
  );
  return order.lines.filter(({ id }) => !packed.has(id));
}

export const price = (cents: number, line?: Pick<OrderLine, "currency">) =>
  moneyIn(line?.currency ?? "USD", cents);

/** An order with its fields as the app asks for them. */
export function answerOrder(user: User, order: Order) {
  const { id, number, corvaneOrderId, createdAt } = order;
  const status = displayStatus(user, order);
  const isDone = ["delivered", "picked_up", "refunded"].includes(status);
  const packages = packagesOfOrder(user, order);
  const { addresses, cards } = walletOf(user);
  const card = cards[0]?.paymentCard ?? { brand: "visa", lastDigits: "4242" };
  const preferred = addresses.find(({ userPreferred }) => userPreferred)?.address ?? null;
  const isCanadian = order.lines[0]?.currency === "CAD";
  return {
    __typename: "Order",
    id,
    name: number,
    orderNumber: number,
    corvaneOrderId,
    isCorvaneOrder: true,
    createdAt,
    loading: false,
    referral: false,
    reze: storeOf(order),
    displayStatus: status,
    deliveryStatus: status === "paid" ? "pending" : status,
    archived: !!order.isArchived,
    displayAsPastOrder: isDone && !(packages.length && packages.every(hasJustCome)),
    markedAsDelivered: !!order.isMarkedAsDelivered,
    canUndoMarkAsDelivered: !!order.isMarkedAsDelivered,
    isStale: false,
    deliveryType: order.isPickup ? "pick_up" : "delivery",
    deliveries: () => ({ nodes: packages.map((found) => answerPackage(user, found)) }),
    lineItemsWithoutDeliveries: () =>
      unpacked(user, order).map((line) => ({
        id: `unpacked-${line.id}`,
        quantity: line.quantity,
        lineItem: answerLine(line),
      })),
    trackers: { nodes: [] },
    broker: { id: order.storeId },
    shippingMethod: "Standard",
    shippingAddress: order.isPickup
      ? {
          firstName: null,
          lastName: null,
          address1: "210 Dock Street",
          address2: null,
          city: "Portland",
          zoneCode: "OR",
          postalCode: "97205",
          country: "US",
        }
      : preferred,
    totalItemCount: order.lines.reduce((sum, { quantity }) => sum + quantity, 0),
    lineItems: { nodes: order.lines.map(answerLine) },
    fulfillments: packages.map((found) => ({ id: `sent-${found.id}`, trackerId: found.id })),
    fulfillmentLineItems: {
      nodes: packages.flatMap((found) =>
        found.lines.map(({ line, quantity }) => ({
          fulfillmentId: `sent-${found.id}`,
          productId: line.id,
          quantity,
        })),
      ),
    },
    filteredLineItems: {
      nodes: order.lines.map((line) => ({
        id: `all-${line.id}`,
        quantity: line.quantity,
        lineItem: answerLine(line),
      })),
    },
    checkoutEmail: order.checkoutEmail ?? user.email,
    billingAddress: isCanadian
      ? (addresses.find(({ address }) => address.country === "CA")?.address ?? { country: "CA" })
      : preferred,
    ...moneyOf(user, order, card),
  };
}

const cardNames: Record<string, string> = {
  visa: "Visa",
  master: "Mastercard",
  american_express: "American Express",
};

/** Of a card that was held to the till. */
const slipOf = ({ createdAt }: Order, { brand, lastDigits }: { brand: string; lastDigits: string }) => ({
  transactionStatus: "APPROVED",
  transactionOutcome: "Approved",
  transactionHappenedAt: createdAt,
  brand,
  accountType: "Credit",
  lastDigits,
  authorizationCode: "184502",
  applicationIdentifier: "A0000000031010",
  paymentSource: "Contactless",
  verificationMethod: "PIN verified",
});

/** One order has everything that a receipt can show. */
const hasEverything = ({ id }: Order) => id === "1";
export const taxOn = (order: Order, cents: number) => (hasEverything(order) ? Math.round(cents * 0.08) : 0);

/** What the order cost and what paid for it, so that every sum comes out even. */
function moneyOf(user: User, order: Order, card: { brand: string; lastDigits: string }) {
  const { id, status, discount = 0, offer = 0 } = order;
  const money = (cents: number) => price(cents, order.lines[0]);
  const isRich = hasEverything(order);
  const subtotal = order.lines.reduce((sum, { cents, quantity }) => sum + cents * quantity, -discount);
  const shipping = isRich ? 495 : 0;
  const tax = taxOn(order, subtotal);
  const total = subtotal + shipping + tax;
  const isRefunded = status === "refunded";
  const { spent: spentCash, returned, earned } = cashOfOrder(user, id);
  const giftCards = isRich ? [1000, 550] : [];
  const byCard = total - offer - spentCash - giftCards.reduce((sum, cents) => sum + cents, 0);
  const payment = (method: string, name: string, cents: number, fields = {}) => ({
    id: `payment-${id}-${method}-${cents}`,
    paymentMethod: method,
    paymentMethodName: name,
    paymentAmount: money(cents),
    details: null,
    emvDetails: null,
    ...fields,
  });
  return {
    subtotalPrice: money(subtotal),
    subtotalIncludesTax: false,
    totalDiscount: money(discount),
    totalShippingPrice: money(shipping),
    totalTax: money(tax),
    totalTip: money(0),
    totalPrice: money(total),
    totalPriceAfterOfferApplied: money(total - offer),
    effectiveTotalPrice: money(isRefunded ? 0 : total - offer),
    totalCashRoundingAdjustment: money(0),
    totalRefunded: money(isRefunded ? total - offer : 0),
    netPayment: isRefunded ? money(0) : null,
    tovoCashEarned: earned ? moneyOfMovement(earned) : null,
    tovoCashRedemptions:
      spentCash + offer
        ? [
            {
              id: `redemption-${id}`,
              redemptionType: offer ? "TOVO_CASH_OFFER" : "STANDARD_TOVO_CASH",
              boostMultiplier: spentCash ? (spentCash + offer) / spentCash : 1,
              sourceAmount: money(spentCash),
              destinationAmount: money(spentCash + offer),
              reversedAmount: returned ? money(returned) : null,
            },
          ]
        : [],
    orderPayments: [
      ...(byCard || !spentCash
        ? [
            payment("payment_card", cardNames[card.brand] ?? "Card", byCard, {
              details: { __typename: "PaymentCard", ...card },
              emvDetails: order.isPickup ? slipOf(order, card) : null,
            }),
          ]
        : []),
      ...giftCards.map((cents) => payment("gift_card", "Gift card", cents)),
      ...(spentCash ? [payment("tovo_cash", "Tovo Cash", spentCash)] : []),
    ],
  };
}

export function answerLine(line: OrderLine) {
  const { id, variantId, quantity, cents, currency, hasNoPicture } = line;
  const { variant, product } = variantById(variantId) ?? {};
  const variantTitle = variant?.title || null;
  return {
    id,
    // The store's own number. The app knows the product by another.
    corvaneProductId: product && `88${product.id}`,
    corvaneVariantId: variantId,
    discoveryProduct: product,
    title: [product?.title, variantTitle].filter(Boolean).join(", "),
    productTitle: product?.title,
    variantTitle,
    sellingPlanName: planOf(line)?.sellingPlan.name ?? null,
    image: hasNoPicture ? null : (variant?.image ?? product?.images[0] ?? null),
    quantity,
    unitPrice: price(cents, { currency }),
    totalPrice: price(cents * quantity, { currency }),
  };
}
