import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { type MoneyV2, parseValue } from "@/core/money";
import { useActions } from "@/core/state/hooks";
import { useThreeDSecure } from "@/features/pay/three-d-secure/useThreeDSecure";
import { graphQLErrorsOf } from "@/network/errors";
import { randomUUID } from "@/platform/random";
import {
  InstallmentsPaymentCreateDocument,
  type InstallmentsPaymentCreateMutationVariables,
} from "./installmentPayment.generated";
import { MakePaymentError, mapPaymentErrors } from "./paymentErrors";
import { sendThroughChallenges } from "./sendThroughChallenges";

interface InstallmentPayment {
  amount: MoneyV2;
  payPaymentCardId: string;
}

type PaymentOutcome =
  | { paymentData: InstallmentPayment; error: null }
  /** No payment. Without an error the user has changed their mind. */
  | { paymentData?: undefined; error: MakePaymentError | null };

interface Attempt {
  variables: InstallmentsPaymentCreateMutationVariables;
  /** Of the plan, when the payment was sent. */
  paidBefore: string | undefined;
}

/**
 * By plan, the payment whose answer never came: the server may have made it, or may still be at it. It outlives the
 * screen, so that whoever leaves and comes back doesn't pay twice either.
 */
const unanswered = new Map<string, Attempt>();

interface Options {
  orderId: string | undefined;
  payOrderId: string | undefined;
  /** How much of the plan is paid as far as the user sees, and as the server knows at the moment. */
  amountPaid: MoneyV2 | null | undefined;
  askAmountPaid: () => Promise<MoneyV2 | null | undefined>;
}

/** Pays towards a plan. Never rejects. */
export function useSendPaymentMutation({ orderId, payOrderId, amountPaid, askAmountPaid }: Options) {
  const client = useApolloClient();
  const { authenticate } = useThreeDSecure();
  const [isPaymentLoading, setPaymentLoading] = useState(false);
  const plan = orderId ?? payOrderId ?? "";
  const paidBefore = amountPaid?.amount;

  /** The plan tells whether a payment was made that had no answer. */
  async function findPayment(attempt: Attempt): Promise<PaymentOutcome | undefined> {
    const { amount, payPaymentCardId } = attempt.variables;
    const paidSince = parseValue((await askAmountPaid())?.amount) - parseValue(attempt.paidBefore);
    // Ignores the traces of calculating with fractions.
    if (!(paidSince > parseValue(amount.amount) - 0.005)) return undefined;
    unanswered.delete(plan);
    return { paymentData: { amount, payPaymentCardId }, error: null };
  }

  async function pay(
    payment: InstallmentPayment,
    evidence: string,
    onSent: (attempt: Attempt) => void,
  ): Promise<PaymentOutcome> {
    const last = unanswered.get(plan);
    // More is paid since: the user has seen in the plan what became of it.
    const open = last?.paidBefore === paidBefore ? last : undefined;
    const isSame =
      open?.variables.payPaymentCardId === payment.payPaymentCardId &&
      open.variables.amount.amount === payment.amount.amount;
    if (open && !isSame) {
      const found = await findPayment(open);
      if (found) return found;
    }
    // With its old key the server makes it only once.
    let again = isSame ? open?.variables : undefined;

    const result = await sendThroughChallenges(authenticate, async (challengeAnswers) => {
      setPaymentLoading(true);
      const variables = again ?? {
        ...payment,
        orderId,
        payOrderId,
        evidence,
        challengeAnswers,
        idempotencyKey: randomUUID(),
      };
      again = undefined;
      const attempt = { variables, paidBefore };
      unanswered.set(plan, attempt);
      onSent(attempt);
      const { data, error } = await client.mutate({
        mutation: InstallmentsPaymentCreateDocument,
        variables,
        errorPolicy: "all",
        // The cache is saved on the phone, and the answer can hold the way into the bank's question.
        fetchPolicy: "no-cache",
      });
      if (error && !graphQLErrorsOf(error).length) throw error;
      unanswered.delete(plan);
      setPaymentLoading(false);
      const payload = data?.installmentsPaymentCreate;
      if (!payload || (error && !payload.userErrors.length)) {
        throw new Error("No payment data returned", { cause: error });
      }
      return payload;
    });

    if (!result.payload) {
      return { error: result.stopped === "by the user" ? null : MakePaymentError.No3DSChallenge };
    }
    const { userErrors, installmentsPayment } = result.payload;
    if (userErrors.length) return { error: mapPaymentErrors(userErrors[0]?.message) };
    if (!installmentsPayment) throw new Error("No payment data returned");
    return { paymentData: { ...payment, ...amountOf(installmentsPayment) }, error: null };
  }

  const { send } = useActions(() => ({
    async sendPaymentMutation(payment: InstallmentPayment, evidence: string): Promise<PaymentOutcome> {
      let attempt: Attempt | undefined;
      try {
        return await pay(payment, evidence, (sent) => {
          attempt = sent;
        });
      } catch (error) {
        bugsnag.warn(error);
        setPaymentLoading(true);
        // No answer is not a "no".
        const found = attempt && (await findPayment(attempt).catch(() => undefined));
        return found ?? { error: MakePaymentError.Generic };
      } finally {
        setPaymentLoading(false);
      }
    },
  }));
  return { isPaymentLoading, sendPaymentMutation: send.sendPaymentMutation };
}

const amountOf = ({ amount }: { amount?: MoneyV2 | null }) => (amount ? { amount } : undefined);
