import { useMemo } from "react";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2 } from "@/core/money";
import { getPaymentMethod } from "./installmentCards";
import { getMostRelevantEvent } from "./installmentEvents";
import { InstallmentIconType, installmentStatusMessage } from "./installmentMessages";
import type { InstallmentsStandingFragment } from "./installmentsPlan.generated";

interface Label {
  title: string;
  description: string;
}

export interface PaymentStatusData {
  mainLabel: Label;
  subLabel?: Label;
  /** From 0 to 1, now and before the last payment. */
  paidRatio: number;
  initialPaidRatio?: number;
  description?: string;
  iconType?: InstallmentIconType;
  hasRedText: boolean;
}

export interface PaymentStatusInput
  extends Pick<PaymentStatusData, "initialPaidRatio" | "description" | "iconType"> {
  paidAmount: MoneyV2 | null | undefined;
  remainingAmount: MoneyV2 | null | undefined;
  paidRatio: number | undefined;
  isProcessing?: boolean;
}

/** The server's share as a number; undefined for what is none. */
export function ratioOf(paymentProgress: string | null | undefined) {
  const ratio = Number.parseFloat(paymentProgress ?? "");
  return Number.isNaN(ratio) ? undefined : ratio;
}

/** Where a plan stands, for `useMakePaymentStatus`. */
export function standingOf(plan: InstallmentsStandingFragment): PaymentStatusInput {
  const { message, iconType } = installmentStatusMessage({
    status: plan.status,
    mostRelevantEvent: getMostRelevantEvent(plan.timeline?.nodes),
    autoPaymentEnabled: plan.autopayEnabled,
    autopayPaymentMethod: getPaymentMethod(plan.autopayPaymentCard),
  });
  return {
    paidAmount: plan.amountPaid,
    remainingAmount: plan.amountRemaining,
    paidRatio: ratioOf(plan.paymentProgress),
    isProcessing: plan.status === "pending",
    description: message,
    iconType,
  };
}

/** What `PaymentStatus` shows. Nothing when an amount or the share is missing. */
export function useMakePaymentStatus({
  paidAmount,
  remainingAmount,
  paidRatio,
  initialPaidRatio,
  isProcessing = false,
  description,
  iconType,
}: PaymentStatusInput): PaymentStatusData | undefined {
  return useMemo(() => {
    if (!paidAmount || !remainingAmount || paidRatio === undefined) return undefined;
    const label = (title: string, text: string): Label => ({
      title: t(`Pay.InstallmentPaymentStatus.${title}`),
      description: text,
    });
    const remaining = label("RemainingLabel", formatMoneyV2(remainingAmount));
    const rest = {
      paidRatio,
      initialPaidRatio,
      description,
      iconType,
      hasRedText: iconType === InstallmentIconType.Error,
    };
    if (isProcessing) {
      return {
        ...rest,
        mainLabel: label("StatusLabel", t("Pay.InstallmentPaymentStatus.ProcessingLabel")),
      };
    }
    if (paidRatio === 0) return { ...rest, mainLabel: remaining };
    return {
      ...rest,
      mainLabel: label("PaidLabel", formatMoneyV2(paidAmount)),
      subLabel: paidRatio === 1 ? undefined : remaining,
    };
  }, [paidAmount, remainingAmount, paidRatio, initialPaidRatio, isProcessing, description, iconType]);
}
