import { useMemo } from "react";
import { type MoneyV2, parseValue } from "@/core/money";
import type { InstallmentsPlanDetailsFragment } from "@/features/pay/plan/installmentsPlan.generated";

export type InstallmentPaymentOptionKey = "Upcoming" | "Remaining" | "Final" | "Custom";

export interface PaymentAmountOption {
  /** Part of the key of its label. */
  id: InstallmentPaymentOptionKey;
  /** The user's own amount is as it was typed. */
  amount: MoneyV2;
  /** What paying so much saves. */
  interest?: MoneyV2;
  isVisible: boolean;
}

interface Options {
  installmentsDetails: InstallmentsPlanDetailsFragment | undefined;
  customAmount: string;
  /** With the next payment the plan is settled. */
  isFinalPayment: boolean;
  isInterestBearing: boolean;
}

/** Settles the plan now. */
const fullAmountOf = (plan: InstallmentsPlanDetailsFragment, isInterestBearing: boolean) =>
  isInterestBearing ? plan.amountPayoff : plan.amountRemaining;

/** The amounts that may be paid towards a plan. */
export function usePaymentAmountOptions(options: Options) {
  const { installmentsDetails: plan, customAmount, isFinalPayment, isInterestBearing } = options;
  const paymentAmountOptions = useMemo((): PaymentAmountOption[] => {
    const next = plan?.amountNextDue;
    const full = plan && fullAmountOf(plan, isInterestBearing);
    if (!next || !full) return [];
    const rebate = isInterestBearing ? plan.amountInterestRebate : undefined;
    const interest = rebate && parseValue(rebate.amount) > 0 ? rebate : undefined;
    return [
      {
        id: "Upcoming",
        amount: next,
        isVisible: !isFinalPayment && parseValue(next.amount) <= parseValue(full.amount),
      },
      { id: "Remaining", amount: full, interest, isVisible: !isFinalPayment },
      { id: "Final", amount: full, interest, isVisible: isFinalPayment },
      {
        id: "Custom",
        amount: { amount: customAmount, currencyCode: next.currencyCode },
        isVisible: true,
      },
    ];
  }, [plan, customAmount, isFinalPayment, isInterestBearing]);
  return { paymentAmountOptions };
}

/** A typed amount, with a point or a comma. Not a number for what is none, or is no money. */
const readAmount = (text: string) =>
  /^\s*(\d+[.,]?\d{0,2}|[.,]\d{1,2})\s*$/.test(text) ? Number(text.replace(",", ".")) : Number.NaN;

/** The option's amount as it is sent; undefined for one that can't be paid. */
export function amountToPay(
  { amount: { amount, currencyCode } }: PaymentAmountOption,
  options: readonly PaymentAmountOption[],
): MoneyV2 | undefined {
  const full = options.find(({ id }) => id === "Remaining")?.amount.amount;
  const value = readAmount(amount);
  return value > 0 && value <= parseValue(full) ? { amount: value.toFixed(2), currencyCode } : undefined;
}
