import { useEffect, useMemo } from "react";
import { bugsnag } from "@/core/crash/bugsnag";
import { currentLanguageTag } from "@/core/i18n/translator";
import { filterDefined } from "@/core/lib/defined";
import { useDataOnError } from "@/network/hooks/useDataOnError";
import { useQuery } from "@/network/hooks/useQuery";
import { getIsInterestBearing } from "./installmentCards";
import {
  type InstallmentsOrderFragment,
  InstallmentsPlanOfOrderDocument,
  type InstallmentsPlanOfOrderQuery,
  InstallmentsPlanOfPayOrderDocument,
  type InstallmentsPlanOfPayOrderQuery,
  InstallmentsPlanOfPurchaseDocument,
  type InstallmentsPlanOfPurchaseQuery,
} from "./installmentsPlan.generated";

/** Each of them names the plan; the last one that is given counts. */
export interface PlanIds {
  orderId?: string;
  /** The wallet's own id of the order. */
  payOrderId?: string;
  /** The lender's id of the purchase. */
  affirmPurchaseId?: string;
}

const options = { fetchPolicy: "cache-and-network", notifyOnNetworkStatusChange: true } as const;
const locale = currentLanguageTag;

/** An order's plan of instalments, and of the order what is shown beside it. */
export function useGetInstallmentsDetails({ orderId, payOrderId, affirmPurchaseId }: PlanIds) {
  const isNamed = !!(orderId || payOrderId || affirmPurchaseId);
  useEffect(() => {
    if (isNamed) return;
    bugsnag.warn(
      new Error("Attempted to get installments details without a payOrderId or orderId or affirmPurchaseId"),
    );
  }, [isNamed]);

  const ofOrder = useQuery(InstallmentsPlanOfOrderDocument, {
    ...options,
    variables: { id: orderId ?? "", locale },
    skip: !orderId || !!payOrderId || !!affirmPurchaseId,
  });
  const ofPayOrder = useQuery(InstallmentsPlanOfPayOrderDocument, {
    ...options,
    variables: { payOrderId: payOrderId ?? "", locale },
    skip: !payOrderId || !!affirmPurchaseId,
  });
  const ofPurchase = useQuery(InstallmentsPlanOfPurchaseDocument, {
    ...options,
    variables: { affirmPurchaseId: affirmPurchaseId ?? "", locale },
    skip: !affirmPurchaseId,
  });

  const { loading, refetch, error, networkStatus, data } = affirmPurchaseId
    ? ofPurchase
    : payOrderId
      ? ofPayOrder
      : ofOrder;

  const found = useMemo(() => {
    const { plan, order } = planIn(data);
    return {
      hasResponse: data !== undefined,
      installmentsOrder: order ? summaryOf(order) : undefined,
      installmentsDetails: plan?.__typename === "InstallmentsDetails" ? plan : undefined,
      installmentsDetailsError: plan?.__typename === "InstallmentsDetailsError" ? plan : undefined,
      isInterestBearing:
        plan?.__typename === "InstallmentsDetails" && getIsInterestBearing(plan.financingType),
    };
  }, [data]);
  return { loading, refetch, error, networkStatus, ...found };
}

/** The same for the plan's own screens: a lender that doesn't answer takes away nothing that is shown already. */
export function useShownPlan(ids: PlanIds) {
  const { installmentsDetails, installmentsOrder, loading, error, refetch } = useGetInstallmentsDetails(ids);
  return {
    plan: useDataOnError(installmentsDetails, error),
    order: useDataOnError(installmentsOrder, error),
    loading,
    error,
    /** The plan as the server has it now. Rejects when it doesn't come. */
    async askPlan() {
      const { plan } = planIn((await refetch()).data);
      if (plan?.__typename !== "InstallmentsDetails") throw new Error("The plan didn’t come");
      return plan;
    },
    // A failure comes back as the error.
    retry: () => void refetch().catch(() => undefined),
  };
}

type Answer =
  InstallmentsPlanOfOrderQuery | InstallmentsPlanOfPayOrderQuery | InstallmentsPlanOfPurchaseQuery;

/** The plan holds its order, or the order its plan: whichever was asked for. */
function planIn(answer: Answer | undefined) {
  if (!answer) return {};
  if ("order" in answer) return { plan: answer.order?.installmentsDetails, order: answer.order };
  const plan =
    "payInstallmentsOrderDetails" in answer
      ? answer.payInstallmentsOrderDetails
      : answer.payInstallmentsOrderDetailsAffirm;
  return { plan, order: plan?.order };
}

export type InstallmentsOrder = ReturnType<typeof summaryOf>;

const summaryOf = ({ lineItems, reze, ...order }: InstallmentsOrderFragment) => ({
  imageUrls: filterDefined(lineItems?.nodes.map(({ image }) => image?.url)),
  logoImage: reze?.visualTheme?.logoImage,
  orderNumber: order.orderNumber,
  name: order.name,
  rezeName: reze?.name,
  totalPrice: order.totalPrice,
  rezeId: reze?.id,
  orderId: order.id,
  country: order.billingAddress?.country,
});
