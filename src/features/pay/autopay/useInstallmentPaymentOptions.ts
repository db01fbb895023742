import type { ApolloCache } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useMemo } from "react";
import { sendThroughChallenges } from "@/features/pay/payment/sendThroughChallenges";
import type { InstallmentCard } from "@/features/pay/payment/useGetInstallmentPayment";
import type { PlanIds } from "@/features/pay/plan/useGetInstallmentsDetails";
import { useThreeDSecure } from "@/features/pay/three-d-secure/useThreeDSecure";
import { randomUUID } from "@/platform/random";
import { DisableAutopayDocument, EnableAutopayDocument } from "./autopay.generated";
import { type Autopay, updateCache } from "./updateCache";

/** "canceled": the user has left their bank's question. */
export type AutopayResult = "changed" | "canceled" | "refused";

interface EnableInput extends PlanIds {
  card: InstallmentCard;
  /** A picture of what the user agreed to. */
  evidence: string;
}

/**
 * Lets a plan pay by itself, or no longer. The plan shows the change at once, and again what it was if nothing comes
 * of it. Both reject when a request fails: then only the server knows.
 */
export function useInstallmentPaymentOptions() {
  const client = useApolloClient();
  const { authenticate } = useThreeDSecure();
  return useMemo(
    () => ({
      enableAutopay({ card, evidence, ...plan }: EnableInput) {
        const { id, __typename, brand, lastDigits } = card;
        const autopayPaymentCard = {
          __typename: "PayPaymentCard" as const,
          id,
          paymentCard: { __typename, brand, lastDigits },
        };
        return showAtOnce(client.cache, { autopayEnabled: true, autopayPaymentCard }, plan, async () => {
          const result = await sendThroughChallenges(authenticate, async (challengeAnswers) => {
            const { data } = await client.mutate({
              mutation: EnableAutopayDocument,
              variables: { ...namesOf(plan), payPaymentCardId: id, evidence, challengeAnswers },
              // The cache is saved on the phone, and the answer can hold the way into the bank's question.
              fetchPolicy: "no-cache",
            });
            if (!data?.installmentsAutopayEnable) throw new Error("Nothing is known of the plan’s autopay");
            return data.installmentsAutopayEnable;
          });
          if (result.payload) return result.payload.userErrors.length ? "refused" : "changed";
          return result.stopped === "by the user" ? "canceled" : "refused";
        });
      },

      disableAutopay: (plan: PlanIds) =>
        showAtOnce(client.cache, { autopayEnabled: false, autopayPaymentCard: null }, plan, async () => {
          const { payOrderId, orderId } = plan;
          const { data } = await client.mutate({
            mutation: DisableAutopayDocument,
            variables: payOrderId ? { payOrderId } : { orderId },
          });
          const payload = data?.installmentsAutopayDisable;
          return payload && !payload.userErrors.length ? "changed" : "refused";
        }),
    }),
    [client, authenticate],
  );
}

const namesOf = ({ orderId, payOrderId }: PlanIds) => ({ orderId, payOrderId });

/** Lays the change over the cached plan while it is tried, and writes it down only when the server has made it. */
async function showAtOnce(
  cache: ApolloCache,
  autopay: Autopay,
  plan: PlanIds,
  change: () => Promise<AutopayResult>,
): Promise<AutopayResult> {
  const layer = randomUUID();
  cache.recordOptimisticTransaction((shown) => updateCache(shown, autopay, plan), layer);
  try {
    const result = await change();
    if (result === "changed") updateCache(cache, autopay, plan);
    return result;
  } finally {
    cache.removeOptimistic(layer);
  }
}
