// The plans by which orders are paid in instalments: what is due, what was paid and what pays by itself.
import { randomUUID } from "node:crypto";
import { answerOrder } from "./answerOrder.mts";
import { challenges } from "./cardVault.mts";
import { type Order, orderById, ordersOf } from "./orders.mts";
import { walletOf } from "./payWallet.mts";
import { sum } from "./prices.mts";
import { disclosuresOf } from "./samples/disclosures.mts";
import type { User } from "./sessions.mts";
import { userState } from "./state.mts";

const DAY = 86_400_000;

interface Terms {
  /** How many instalments, and the days from one to the next. */
  count: number;
  every: number;
  /** Yearly, in percent. Without interest the first instalment is paid with the order. */
  apr?: number;
  /** Nobody paid the last one that came due. */
  isOverdue?: true;
  /** The last try to pay early was refused. */
  hasFailedPayment?: true;
  /** Paid by itself, with the wallet's first card. */
  isAutomatic?: true;
  /** The lender still looks at the purchase. */
  isPending?: true;
  /** The lender doesn't answer for it. */
  isUnavailable?: true;
}

/** By the sample order: one of each kind in the United States, and then in Canada. */
const samples: Record<string, Terms> = {
  2: { count: 4, every: 14, isPending: true },
  3: { count: 4, every: 14 },
  10: { count: 6, every: 30, apr: 14.99, isAutomatic: true },
  11: { count: 4, every: 30, isOverdue: true },
  12: { count: 4, every: 14 },
  13: { count: 4, every: 30 },
  14: { count: 6, every: 30, apr: 19.99 },
  15: { count: 4, every: 30, isOverdue: true },
  16: { count: 4, every: 14 },
  17: { count: 6, every: 30, apr: 9.99, hasFailedPayment: true },
  18: { count: 6, every: 30, isUnavailable: true },
};

type Card = { brand: string; lastDigits: string };
type Instalment = { dueAt: string; cents: number; interest: number };
type Payment = { id: string; at: string; cents: number; card: Card; hasFailed?: boolean };
export type Plan = {
  /** The wallet's own id of the order. */
  id: string;
  orderId: string;
  terms: Terms;
  createdAt: string;
  currencyCode: string;
  orderCents: number;
  instalments: Instalment[];
  payments: Payment[];
  /** Interest that paying everything early has saved. */
  rebate: number;
  autopayCardId: string | null;
  /** What the order was placed with. */
  firstCard: Card;
};

export const plansOf = userState("installmentPlans", (user: User): Plan[] =>
  ordersOf(user).flatMap((order) => {
    const terms = samples[order.id];
    return terms && user.email ? planFor(user, order, terms) : [];
  }),
);

const lastPart = (id: string) => id.split("/").at(-1);
export const planOfOrder = (user: User, orderId: string) =>
  plansOf(user).find((plan) => plan.orderId === lastPart(orderId));
export const planById = (user: User, id: string) => plansOf(user).find((plan) => plan.id === id);

export interface PlanName {
  orderId?: string | null;
  payOrderId?: string | null;
}
const planOf = (user: User, { orderId, payOrderId }: PlanName) =>
  payOrderId ? planById(user, payOrderId) : orderId ? planOfOrder(user, orderId) : undefined;

function planFor(user: User, order: Order, terms: Terms): Plan {
  const { count, every, apr = 0 } = terms;
  const { amount, currencyCode } = answerOrder(user, order).totalPrice;
  const orderCents = Math.round(Number(amount) * 100);
  const interest = Math.round((orderCents * (apr / 100) * ((count + 1) / 2) * every) / 365);
  const share = (cents: number, index: number) =>
    Math.floor((cents * (index + 1)) / count) - Math.floor((cents * index) / count);
  const instalments = Array.from({ length: count }, (_, index) => ({
    dueAt: new Date(Date.parse(order.createdAt) + (index + (apr ? 1 : 0)) * every * DAY).toISOString(),
    cents: share(orderCents + interest, index),
    interest: share(interest, index),
  }));
  const [card] = walletOf(user).cards;
  const paidWith = card?.paymentCard ?? { brand: "visa", lastDigits: "4242" };
  const past = terms.isPending ? [] : instalments.filter(({ dueAt }) => isPast(dueAt));
  const payments: Payment[] = past
    .slice(0, terms.isOverdue ? -1 : undefined)
    .map(({ dueAt, cents }) => ({ id: randomUUID(), at: dueAt, cents, card: paidWith }));
  if (terms.hasFailedPayment) {
    const at = new Date(Date.now() - DAY).toISOString();
    payments.push({
      id: randomUUID(),
      at,
      cents: instalments[0]?.cents ?? 0,
      card: paidWith,
      hasFailed: true,
    });
  }
  return {
    id: `plan-${order.id}`,
    orderId: order.id,
    terms,
    createdAt: order.createdAt,
    currencyCode,
    orderCents,
    instalments,
    payments,
    rebate: 0,
    autopayCardId: (terms.isAutomatic && card?.id) || null,
    firstCard: paidWith,
  };
}

const isPast = (date: string) => Date.parse(date) < Date.now();

/** What is owed, and what of each instalment is left. */
function balanceOf({ instalments, payments, rebate }: Plan) {
  const paid = sum(payments.map(({ cents, hasFailed }) => (hasFailed ? 0 : cents)));
  const total = sum(instalments.map(({ cents }) => cents)) - rebate;
  let covered = paid + rebate;
  const unpaid = instalments.flatMap((instalment) => {
    const left = Math.max(0, instalment.cents - covered);
    covered = Math.max(0, covered - instalment.cents);
    return left ? { ...instalment, cents: left } : [];
  });
  const remaining = total - paid;
  // The next instalment's interest has come about already.
  const savable = sum(unpaid.slice(1).map(({ interest }) => interest));
  return { paid, total, remaining, unpaid, savable, payoff: remaining - savable };
}

function statusOf(plan: Plan) {
  const { unpaid } = balanceOf(plan);
  if (plan.terms.isPending) return "pending";
  if (!unpaid.length) return "settled";
  return unpaid.some(({ dueAt }) => isPast(dueAt)) ? "overdue" : "due";
}

function timelineOf(plan: Plan) {
  const money = inCurrencyOf(plan);
  const { unpaid } = balanceOf(plan);
  const bought = {
    type: plan.terms.isPending ? "purchase_processing" : "purchase_processed",
    date: plan.createdAt,
    amount: money(plan.orderCents),
    isNextDue: false,
    paymentMethod: null,
  };
  const payments = plan.payments.map(({ at, cents, card, hasFailed }) => ({
    type: hasFailed ? "payment_failed" : "payment_paid",
    date: at,
    amount: money(cents),
    isNextDue: false,
    paymentMethod: card,
  }));
  // The first instalment goes off with the order, and waits with it for the lender.
  const isOnItsWay = ({ dueAt }: Instalment) => !!plan.terms.isPending && isPast(dueAt);
  const next = unpaid.find((instalment) => !isOnItsWay(instalment));
  const due = unpaid.map((instalment) => ({
    type: isOnItsWay(instalment)
      ? "payment_processing"
      : isPast(instalment.dueAt)
        ? "invoice_overdue"
        : "invoice_due",
    date: instalment.dueAt,
    amount: money(instalment.cents),
    isNextDue: instalment === next,
    paymentMethod: isOnItsWay(instalment) ? plan.firstCard : null,
  }));
  return [bought, ...payments, ...due].sort((a, b) => Date.parse(a.date) - Date.parse(b.date));
}

const inCurrencyOf =
  ({ currencyCode }: Plan) =>
  (cents: number) => ({ amount: (cents / 100).toFixed(2), currencyCode });

/** A plan with its fields as the app asks for them. */
export function answerPlan(user: User, plan: Plan) {
  const order = () => {
    const found = orderById(user, plan.orderId);
    return found ? answerOrder(user, found) : null;
  };
  if (plan.terms.isUnavailable) {
    return { __typename: "InstallmentsDetailsError" as const, code: "installments_service_error", order };
  }
  const money = inCurrencyOf(plan);
  const { paid, total, remaining, unpaid, savable, payoff } = balanceOf(plan);
  const { apr } = plan.terms;
  return {
    __typename: "InstallmentsDetails" as const,
    status: statusOf(plan),
    financingType: apr ? "INTEREST" : "SPLIT_PAY",
    amountNextDue: money(unpaid[0]?.cents ?? 0),
    amountRemaining: money(remaining),
    amountPayoff: money(payoff),
    amountInterestRebate: money(savable),
    amountPaid: money(paid),
    paymentProgress: String(paid / total),
    autopayEnabled: !!plan.autopayCardId,
    autopayPaymentCard: walletOf(user).cards.find(({ id }) => id === plan.autopayCardId) ?? null,
    timeline: { nodes: timelineOf(plan) },
    order,
    loanId: `${plan.currencyCode.slice(0, 2)}-${plan.id.slice(5).padStart(4, "0")}-LOAN`,
    apr: apr ? String(apr) : null,
    totalInterest: apr ? money(sum(plan.instalments.map(({ interest }) => interest)) - plan.rebate) : null,
    disclosures: JSON.stringify(disclosuresOf(plan.currencyCode === "CAD" ? "CA" : "US", !!apr)),
  };
}

/** What the orders tab says of a plan that isn't paid yet. */
export function answerUpcomingPayment(user: User, plan: Plan) {
  const found = orderById(user, plan.orderId);
  const order = found ? answerOrder(user, found) : null;
  const { unpaid, paid, total } = balanceOf(plan);
  const card = walletOf(user).cards.find(({ id }) => id === plan.autopayCardId)?.paymentCard;
  return {
    id: plan.id,
    order,
    reze: order?.reze,
    subject: {
      __typename: "PayInstallmentsOrderSummary",
      status: statusOf(plan),
      nextDueDate: unpaid[0]?.dueAt ?? null,
      nextDueAmount: unpaid[0] ? inCurrencyOf(plan)(unpaid[0].cents) : null,
      autopayEnabled: !!plan.autopayCardId,
      paymentProgress: String(paid / total),
      creditCardBrand: card?.brand ?? null,
      creditCardLastDigits: card?.lastDigits ?? null,
      currentInstallment: plan.instalments.length - unpaid.length + 1,
      totalInstallments: plan.instalments.length,
    },
  };
}

/** The plans that money is still owed for, the most urgent first. */
export const unpaidPlans = (user: User) =>
  plansOf(user)
    .filter((plan) => !plan.terms.isUnavailable && ["due", "overdue"].includes(statusOf(plan)))
    .sort((a, b) => nextDueAt(a) - nextDueAt(b));
const nextDueAt = (plan: Plan) => Date.parse(balanceOf(plan).unpaid[0]?.dueAt ?? "");

export interface ChallengeAnswer {
  challengeId: string;
}
type Outcome = { payment?: Payment; refusal?: string; challenge?: string };

/** The bank of the wallet's second sample card asks its customer before it pays an instalment. */
const CAUTIOUS_CARD = "card-4444";

/** Whether the card may be used: if not, why, or the challenge that its bank wants first. */
function checkCard(user: User, plan: Plan, cardId: string, answers?: ChallengeAnswer[] | null): Outcome {
  const card = walletOf(user).cards.find(({ id }) => id === cardId)?.paymentCard;
  const { installmentsNotSupportedReason, installmentsInterestLoanNotSupportedReason } = card ?? {};
  const reason = plan.terms.apr ? installmentsInterestLoanNotSupportedReason : installmentsNotSupportedReason;
  if (!card || reason) return { refusal: "invalid_card" };
  if (cardId !== CAUTIOUS_CARD) return {};
  const answered = challenges().get(answers?.[0]?.challengeId ?? "");
  if (!answered) {
    const challenge = randomUUID();
    challenges().set(challenge, { token: randomUUID(), state: "open" });
    return { challenge };
  }
  return answered.state === "approved" ? {} : { refusal: "card_declined" };
}

const outcomesOf = userState("installmentPayments", (_user: User) => new Map<string, Outcome>());

interface Wish {
  cardId: string;
  amount: { amount: string; currencyCode: string };
  idempotencyKey: string;
  challengeAnswers?: ChallengeAnswer[] | null;
}

/** The same key gets the same answer, and pays once. */
export function payInstalment(user: User, name: PlanName, wish: Wish): Outcome {
  const known = outcomesOf(user).get(wish.idempotencyKey);
  if (known) return known;
  const outcome = tryToPay(user, planOf(user, name), wish);
  if (!outcome.challenge) outcomesOf(user).set(wish.idempotencyKey, outcome);
  return outcome;
}

const LEAST = 100;

function tryToPay(user: User, plan: Plan | undefined, wish: Wish): Outcome {
  if (!plan || plan.terms.isUnavailable) return { refusal: "payment_error" };
  const { payoff, savable } = balanceOf(plan);
  const cents = Math.round(Number(wish.amount.amount) * 100);
  if (!(cents > 0) || wish.amount.currencyCode !== plan.currencyCode) {
    return { refusal: "transfer_amount_error" };
  }
  if (cents > payoff) return { refusal: "transfer_amount_over_charge" };
  if (cents < Math.min(LEAST, payoff)) return { refusal: "transfer_amount_under_min" };
  const { refusal, challenge } = checkCard(user, plan, wish.cardId, wish.challengeAnswers);
  if (refusal || challenge) return { refusal, challenge };
  const card = walletOf(user).cards.find(({ id }) => id === wish.cardId)?.paymentCard as Card;
  const payment = { id: randomUUID(), at: new Date().toISOString(), cents, card };
  plan.payments.push(payment);
  if (cents === payoff) plan.rebate = savable;
  return { payment };
}

export function switchAutopayOn(
  user: User,
  name: PlanName,
  cardId: string,
  answers?: ChallengeAnswer[] | null,
): Outcome {
  const plan = planOf(user, name);
  if (!plan) return { refusal: "pay_installments_not_found" };
  const outcome = checkCard(user, plan, cardId, answers);
  if (!outcome.refusal && !outcome.challenge) plan.autopayCardId = cardId;
  return outcome;
}

export function switchAutopayOff(user: User, name: PlanName): Outcome {
  const plan = planOf(user, name);
  if (!plan) return { refusal: "pay_installments_not_found" };
  plan.autopayCardId = null;
  return {};
}
