import type { ApolloCache } from "@apollo/client";
import { currentLanguageTag as locale } from "@/core/i18n/translator";
import {
  type InstallmentsPlanDetailsFragment,
  InstallmentsPlanOfOrderDocument,
  InstallmentsPlanOfPayOrderDocument,
  InstallmentsPlanOfPurchaseDocument,
} from "@/features/pay/plan/installmentsPlan.generated";
import type { PlanIds } from "@/features/pay/plan/useGetInstallmentsDetails";

export type Autopay = Pick<InstallmentsPlanDetailsFragment, "autopayEnabled" | "autopayPaymentCard">;

/** Writes into the plan, as it was asked for by these ids, whether and with which card it pays by itself. */
export function updateCache(
  cache: ApolloCache,
  autopay: Autopay,
  { orderId, payOrderId, affirmPurchaseId }: PlanIds,
) {
  const withAutopay = <Plan extends { __typename: string }>(plan: Plan) =>
    plan.__typename === "InstallmentsDetails" ? { ...plan, ...autopay } : plan;

  if (affirmPurchaseId) {
    cache.updateQuery(
      { query: InstallmentsPlanOfPurchaseDocument, variables: { affirmPurchaseId, locale } },
      (data) => {
        const plan = data?.payInstallmentsOrderDetailsAffirm;
        return plan && { payInstallmentsOrderDetailsAffirm: withAutopay(plan) };
      },
    );
  } else if (payOrderId) {
    cache.updateQuery(
      { query: InstallmentsPlanOfPayOrderDocument, variables: { payOrderId, locale } },
      (data) => {
        const plan = data?.payInstallmentsOrderDetails;
        return plan && { payInstallmentsOrderDetails: withAutopay(plan) };
      },
    );
  } else if (orderId) {
    cache.updateQuery(
      { query: InstallmentsPlanOfOrderDocument, variables: { id: orderId, locale } },
      (data) => {
        const order = data?.order;
        const plan = order?.installmentsDetails;
        return plan && { order: { ...order, installmentsDetails: withAutopay(plan) } };
      },
    );
  }
}
