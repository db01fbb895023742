import {
  answerPlan,
  answerUpcomingPayment,
  type ChallengeAnswer,
  type PlanName,
  payInstalment,
  planById,
  planOfOrder,
  plansOf,
  switchAutopayOff,
  switchAutopayOn,
  unpaidPlans,
} from "../installments.mts";
import { type Paging, page } from "../page.mts";
import { disclosure } from "../samples/disclosures.mts";
import type { Answers, Context } from "../schema.mts";

type Card = { payPaymentCardId: string; challengeAnswers?: ChallengeAnswer[] | null };
type Payment = PlanName & Card & { amount: { amount: string; currencyCode: string }; idempotencyKey: string };

const planNamed = (id: string, { user }: Context) => {
  const plan = planById(user, id);
  return plan
    ? answerPlan(user, plan)
    : { __typename: "InstallmentsDetailsError", code: "pay_order_not_found", order: null };
};

const answers: Answers = {
  Query: {
    payInstallmentsOrderDetails: (_, { payOrderId }: { payOrderId: string }, context) =>
      planNamed(payOrderId, context),
    // The lender knows a purchase by the same id here.
    payInstallmentsOrderDetailsAffirm: (_, { affirmPurchaseId }: { affirmPurchaseId: string }, context) =>
      planNamed(affirmPurchaseId, context),
    payUpcomingInstallmentsOrders: (_, { limit }: { limit?: number | null }, { user }) =>
      unpaidPlans(user)
        .slice(0, limit ?? undefined)
        .map((plan) => answerUpcomingPayment(user, plan)),
    payRecurringOrders: (_, { first, after }: Paging, { user }) =>
      page(
        unpaidPlans(user).map((plan) => answerUpcomingPayment(user, plan)),
        first,
        after,
      ),
    installmentsDisclosure: (_, { type }: { type: string }) => disclosure(type),
    payUserInfo: (_, __, { user }) => ({
      hasInstallments: plansOf(user).length > 0,
      defaultTovoCashExpirationDays: 180,
    }),
  },
  Order: {
    installmentsDetails({ id }: { id: string }, _, { user }) {
      const plan = planOfOrder(user, id);
      return plan ? answerPlan(user, plan) : null;
    },
    orderPayments(
      { id, orderPayments }: { id: string; orderPayments: { paymentMethod: string }[] },
      _,
      { user },
    ) {
      if (!planOfOrder(user, id)) return orderPayments;
      return orderPayments.map((payment) => ({ ...payment, paymentMethod: "tovo_pay_installments" }));
    },
  },
  Mutation: {
    installmentsPaymentCreate(_, { payPaymentCardId: cardId, ...wish }: Payment, { user, origin }) {
      const { payment, ...outcome } = payInstalment(user, wish, { cardId, ...wish });
      return {
        ...answerOutcome(outcome, origin),
        installmentsPayment: payment ? { id: payment.id, amount: wish.amount } : null,
      };
    },
    installmentsAutopayEnable: (
      _,
      { payPaymentCardId, challengeAnswers, ...name }: PlanName & Card,
      { user, origin },
    ) => answerOutcome(switchAutopayOn(user, name, payPaymentCardId, challengeAnswers), origin),
    installmentsAutopayDisable: (_, name: PlanName, { user, origin }) =>
      answerOutcome(switchAutopayOff(user, name), origin),
  },
};
export default answers;

const answerOutcome = ({ refusal, challenge }: { refusal?: string; challenge?: string }, origin: string) => ({
  challengeTemplate: challenge ? "three_d_secure" : null,
  challengeContent: challenge
    ? [
        {
          challenges: [
            { id: challenge, token: challenge, redirectionUrl: `${origin}/card-challenges/${challenge}` },
          ],
        },
      ]
    : [],
  userErrors: refusal ? [{ message: refusal, field: null }] : [],
});
