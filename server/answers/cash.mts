import { answerOrder } from "../answerOrder.mts";
import {
  activityOf,
  answerCampaign,
  balanceOf,
  cashBackRateOf,
  claimCampaign,
  claimVoucher,
  expirationsOf,
  type Movement,
  moneyOfMovement,
} from "../cash.mts";
import { moneyIn } from "../currencies.mts";
import { orderById } from "../orders.mts";
import { type Paging, page } from "../page.mts";
import type { Answers } from "../schema.mts";

const answers: Answers = {
  Query: {
    payTovoCashBalance: (_, __, { user }) => ({
      __typename: "PayTovoCashBalance",
      available: moneyIn("USD", balanceOf(user)),
    }),
    tovoCashInfo: (_, __, { user }) => ({
      eligibleTovoCashBackRate: cashBackRateOf(user),
      hasTovoCashBack: cashBackRateOf(user) > 0,
    }),
    tovoCashExpirations: (_, __, { user }) => ({
      nodes: expirationsOf(user).map(({ left, currency, expiresAt = "" }) => ({
        date: dayOf(expiresAt),
        expiresAt,
        money: moneyOfMovement({ cents: left, currency }),
      })),
    }),
    tovoCashActivity: (_, { first, after }: Paging, { user }) => page(activityOf(user), first, after),
    tovoCashRewardVoucherCampaign: (_, { handle }: { handle: string }, { user, origin }) =>
      answerCampaign(user, handle, origin),
  },
  Mutation: {
    tovoCashRewardVoucherCampaignClaim: (_, { handle }: { handle: string }, { user }) =>
      claimCampaign(user, handle),
    tovoCashVoucherClaim: (_, { voucherCode }: { voucherCode: string }, { user }) =>
      claimVoucher(user, voucherCode),
  },
  TovoCashActivity: {
    dateTime: ({ at }: Movement) => at,
    money: moneyOfMovement,
    expiresAt: ({ expiresAt }: Movement) => expiresAt ?? null,
    cashbackPercentage: ({ event, orderId }: Movement) =>
      orderId && ["EARNED", "PENDING"].includes(event) ? 0.01 : null,
    resourceType: ({ resource = "OTHER" }: Movement) => resource,
    order: ({ orderId }: Movement, _, { user }) => {
      const order = orderId && orderById(user, orderId);
      return order ? answerOrder(user, order) : null;
    },
    url: () => null,
  },
};
export default answers;

/** Where the server is, as year, month and day. */
function dayOf(time: string) {
  const date = new Date(time);
  const two = (number: number) => String(number).padStart(2, "0");
  return `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`;
}
