// Each user's cash rewards, as one list of movements: balance, activity, orders and checkouts are read from it.
import { randomUUID } from "node:crypto";
import { centsFor, currencyOf, moneyIn } from "./currencies.mts";
import { walletOf } from "./payWallet.mts";
import { campaigns, sampleCash, vouchers } from "./samples/cash.mts";
import type { SampleStore } from "./samples/catalogue.mts";
import { incentiveOf } from "./samples/incentives.mts";
import type { User } from "./sessions.mts";
import { userHistory, userState } from "./state.mts";

export type Movement = {
  id: string;
  event:
    | "BUYER_COMPENSATION"
    | "CREDITED"
    | "EARNED"
    | "EMPLOYEE_COMPENSATION"
    | "EXPIRED"
    | "GIFTED"
    | "OTHER"
    | "PENDING"
    | "REDEEMED"
    | "REFUNDED";
  at: string;
  /** Negative for what left the balance. */
  cents: number;
  /** Default USD. */
  currency?: "CAD";
  expiresAt?: string;
  resource?: string;
  orderId?: string;
};

const movementsOf = userHistory("cash", sampleCash);

export const moveCash = (user: User, movement: Omit<Movement, "id" | "at">) =>
  movementsOf(user).unshift({ ...movement, id: randomUUID(), at: new Date().toISOString() });

export const moneyOfMovement = ({ cents, currency }: Pick<Movement, "cents" | "currency">) =>
  moneyIn(currency ?? "USD", cents);

/** Only those who are known take part. */
export const cashBackRateOf = ({ email }: User) => (email ? 1 : 0);

type Credit = Movement & { left: number };

/** Plays all movements again: what ends first is spent first, and what nobody spent in time is gone. */
function playCash(user: User) {
  const credits: Credit[] = [];
  const settled: Movement[] = [];
  const expire = (until: number) => {
    for (const credit of credits) {
      const { id, expiresAt, left, currency, resource } = credit;
      if (!left || !expiresAt || Date.parse(expiresAt) > until) continue;
      settled.push({ id: `${id}-end`, event: "EXPIRED", at: expiresAt, cents: -left, currency, resource });
      credit.left = 0;
    }
  };
  const inTime = movementsOf(user)
    .filter(({ event }) => event !== "PENDING")
    .sort((a, b) => a.at.localeCompare(b.at));
  for (const movement of inTime) {
    expire(Date.parse(movement.at));
    settled.push(movement);
    if (movement.cents > 0) credits.push({ ...movement, left: movement.cents });
    let due = -movement.cents;
    for (const credit of [...credits].sort(byEnd)) {
      if (due <= 0) break;
      if (credit.currency !== movement.currency) continue;
      const taken = Math.min(due, credit.left);
      credit.left -= taken;
      due -= taken;
    }
  }
  expire(Date.now());
  return { settled, credits: credits.filter(({ left }) => left > 0) };
}

const byEnd = (a: Movement, b: Movement) => (a.expiresAt ?? "9").localeCompare(b.expiresAt ?? "9");

/** In cents of a dollar. */
export const balanceOf = (user: User) =>
  playCash(user).credits.reduce((sum, { left, currency }) => sum + (currency ? 0 : left), 0);

export const expirationsOf = (user: User) =>
  playCash(user)
    .credits.filter(({ expiresAt }) => expiresAt)
    .sort(byEnd);

/** What is pending comes first, then the rest; each the newest first. */
export function activityOf(user: User) {
  const { settled, credits } = playCash(user);
  const left = new Set(credits.map(({ id }) => id));
  const newestFirst = (a: Movement, b: Movement) => b.at.localeCompare(a.at);
  const pending = movementsOf(user).filter(({ event }) => event === "PENDING");
  return [...pending.sort(newestFirst), ...settled.sort(newestFirst)].map((movement) => ({
    ...movement,
    isSpent: movement.cents > 0 && movement.event !== "PENDING" && !left.has(movement.id),
  }));
}

/** What an order took from the balance, gave back and earned, in cents. */
export function cashOfOrder(user: User, orderId: string) {
  const sum = (...events: Movement["event"][]) =>
    movementsOf(user)
      .filter((movement) => movement.orderId === orderId && events.includes(movement.event))
      .reduce((total, { cents }) => total + cents, 0);
  const earned = movementsOf(user).find(
    ({ event, cents, ...movement }) =>
      movement.orderId === orderId && cents > 0 && ["EARNED", "PENDING"].includes(event),
  );
  return { spent: -sum("REDEEMED"), returned: sum("REFUNDED"), earned };
}

/** After a refund: what the order took from the balance comes back, and what it was to earn never comes. */
export function returnCash(user: User, orderId: string) {
  const { spent, returned } = cashOfOrder(user, orderId);
  const movements = movementsOf(user);
  const pending = movements.findIndex(
    ({ event, ...movement }) => event === "PENDING" && movement.orderId === orderId,
  );
  if (pending >= 0) movements.splice(pending, 1);
  if (spent > returned)
    moveCash(user, { event: "REFUNDED", cents: spent - returned, resource: "REDEMPTION", orderId });
}

/** What the store's offer takes off a purchase, in its own currency, and what it earns in cents of a dollar. */
export function rewardsFor(user: User, store: SampleStore, cents: number) {
  if (!cashBackRateOf(user)) return { offer: 0, earned: 0 };
  const incentive = incentiveOf(store);
  const least = incentive && "minimumOrderValue" in incentive && incentive.minimumOrderValue;
  const isReached = !least || cents >= centsFor(user, least);
  const offer =
    isReached && incentive && "totalCashDestinationAmount" in incentive
      ? Math.min(cents, centsFor(user, incentive.totalCashDestinationAmount))
      : 0;
  const dollars = (cents - offer) / currencyOf(user).rate;
  if (incentive && "ratePercentage" in incentive) {
    const counted = Math.min(dollars, Number(incentive.maxApplicableOrderAmount.amount) * 100);
    return { offer, earned: Math.round((counted * incentive.ratePercentage) / 100) };
  }
  const extra =
    isReached && incentive && "cashbackAmount" in incentive
      ? Number(incentive.cashbackAmount.amount) * 100
      : 0;
  return { offer, earned: Math.round((dollars * cashBackRateOf(user)) / 100) + extra };
}

/** The campaigns and codes that have paid, and those whose voucher is still on its way. */
const claimed = userState("claimedCash", (_: User) => new Set<string>());

const campaignOf = (handle: string) => campaigns.find((campaign) => campaign.handle === handle);

export function eligibilityFor(user: User, handle: string) {
  if (claimed(user).has(handle)) return "NOT_ELIGIBLE_ALREADY_CLAIMED";
  return campaignOf(handle)?.isOver ? "NOT_ELIGIBLE_AFTER_ACTIVE_PERIOD" : "ELIGIBLE";
}

export function answerCampaign(user: User, handle: string, origin: string) {
  const campaign = campaignOf(handle);
  if (!campaign) return null;
  return {
    handle,
    eligibility: eligibilityFor(user, handle),
    requirePayVerification: !!campaign.needsWallet,
    knownVoucherAmount: moneyIn("USD", campaign.cents),
    screenCustomizations: (campaign.customizations ?? []).map((each) => ({
      ...each,
      value: each.value.startsWith("/") ? origin + each.value : each.value,
    })),
  };
}

const refusal = (code: string, message: string, eligibility: string | null = null) => ({
  rewardVoucher: null,
  userAvailableBalance: null,
  userErrors: [{ field: null, code, message, eligibility }],
});

const give = (user: User, cents: number) =>
  moveCash(user, { event: "GIFTED", cents, resource: "MARKETING_GIFT_REWARD", expiresAt: inDays(30) });

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

/** A campaign pays once, however often it is asked. */
export function claimCampaign(user: User, handle: string) {
  const campaign = campaignOf(handle);
  const notEligible = (eligibility: string) =>
    refusal("REWARD_VOUCHER_CAMPAIGN_ELIGIBILITY_ERROR", "You can't have this reward.", eligibility);
  if (!campaign) return refusal("REWARD_VOUCHER_CAMPAIGN_NOT_ACTIVE", "There is no such reward.");
  if (!user.email) return notEligible("NOT_ELIGIBLE_NO_ACCOUNT");
  const eligibility = eligibilityFor(user, handle);
  if (campaign.isOver) return refusal("REWARD_VOUCHER_CAMPAIGN_NOT_ACTIVE", "This has ended.", eligibility);
  if (eligibility !== "ELIGIBLE") return notEligible(eligibility);
  // The number is enough: an address is only needed to pay.
  if (campaign.needsWallet && !walletOf(user).phone) return notEligible("NOT_ELIGIBLE_PAY_NOT_VERIFIED");
  if (campaign.isOutOfVouchers)
    return refusal("REWARD_VOUCHER_CAMPAIGN_OUT_OF_VOUCHERS", "Others were faster: nothing is left.");
  if (!campaign.staysPending) {
    claimed(user).add(handle);
    give(user, campaign.cents);
  }
  return {
    rewardVoucher: {
      status: campaign.staysPending ? "pending" : "completed",
      amount: moneyIn("USD", campaign.cents),
    },
    userAvailableBalance: moneyIn("USD", balanceOf(user)),
    userErrors: [],
  };
}

export function claimVoucher(user: User, code: string) {
  const voucher = vouchers[code.toUpperCase()];
  if (!user.email) return refusal("USER_NOT_FOUND", "Sign in first.");
  if (!voucher) return refusal("REWARD_VOUCHER_NOT_FOUND", "There is no such voucher.");
  if (voucher.isOver) return refusal("EXPIRED_STATUS_ERROR", "This voucher has expired.");
  if (voucher.isUsed || claimed(user).has(code.toUpperCase()))
    return refusal("CLAIMS_EXCEEDED", "This voucher has been used.");
  claimed(user).add(code.toUpperCase());
  give(user, voucher.cents);
  return { rewardVoucher: { status: "completed", amount: moneyIn("USD", voucher.cents) }, userErrors: [] };
}
