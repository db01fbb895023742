import assert from "node:assert/strict";
import { test } from "node:test";
import { challenges } from "./cardVault.mts";
import { answerPlan, payInstalment, planOfOrder } from "./installments.mts";
import type { User } from "./sessions.mts";

const user = { id: "payer", email: "payer@mail.example" } as User;

const planOf = (orderId: string) => {
  const plan = planOfOrder(user, orderId);
  const answer = plan && answerPlan(user, plan);
  assert(answer?.__typename === "InstallmentsDetails");
  return answer;
};
const pay = (orderId: string, amount: string, idempotencyKey: string, rest = {}) =>
  payInstalment(
    user,
    { orderId },
    { cardId: "card-4242", amount: { amount, currencyCode: "USD" }, idempotencyKey, ...rest },
  );

test("a payment counts once, and moves the plan", () => {
  const before = planOf("3");
  const [first, again] = [1, 2].map(() => pay("3", before.amountNextDue.amount, "one"));
  assert(first?.payment);
  assert.equal(again, first);
  const after = planOf("3");
  const paid = Number(before.amountPaid.amount) + Number(before.amountNextDue.amount);
  assert.equal(Number(after.amountPaid.amount), paid);
  assert(Number(after.paymentProgress) > Number(before.paymentProgress));
  const types = (plan: typeof before) => plan.timeline.nodes.map(({ type }) => type);
  assert.equal(types(after).filter((type) => type === "payment_paid").length, 2);
  assert.equal(types(after).filter((type) => type === "invoice_due").length, 2);
  assert.equal(pay("3", "10000", "two").refusal, "transfer_amount_over_charge");
});

test("paying everything now saves interest and settles the plan", () => {
  const { amountPayoff, amountRemaining, amountInterestRebate } = planOf("10");
  assert.equal(
    Number(amountRemaining.amount).toFixed(2),
    (Number(amountPayoff.amount) + Number(amountInterestRebate.amount)).toFixed(2),
  );
  assert(pay("10", amountPayoff.amount, "three").payment);
  assert.deepEqual([planOf("10").status, planOf("10").paymentProgress], ["settled", "1"]);
});

test("a card whose bank asks first pays once its customer has approved", () => {
  const { amount } = planOf("11").amountNextDue;
  const wish = { cardId: "card-4444" };
  const { challenge = "" } = pay("11", amount, "four", wish);
  const challengeAnswers = [{ challengeId: challenge }];
  assert.equal(pay("11", amount, "five", { ...wish, challengeAnswers }).refusal, "card_declined");
  Object.assign(challenges().get(challenge) ?? {}, { state: "approved" });
  assert(pay("11", amount, "six", { ...wish, challengeAnswers }).payment);
  assert.equal(planOf("11").status, "due");
});
