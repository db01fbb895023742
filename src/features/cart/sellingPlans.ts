import type { SellingPlanInterval } from "@app/schema";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2, parseValue } from "@/core/money";

interface AdjustmentValue {
  percentage?: number | null;
  amount?: MoneyV2 | null;
}

/** Such as "month", or "2 months". */
export const formatInterval = (interval: SellingPlanInterval | null | undefined, count?: number | null) =>
  interval ? t(`Products.Subscriptions.Interval.${interval}`, { count: count ?? 1 }) : "";

/** What a later payment of a subscription comes to. */
export function formatRecurringPayment(price: MoneyV2, adjustment: AdjustmentValue | null | undefined) {
  const full = parseValue(price.amount);
  const reduction = adjustment?.amount
    ? parseValue(adjustment.amount.amount)
    : (full * (adjustment?.percentage ?? 0)) / 100;
  return formatMoneyV2({ ...price, amount: Math.max(0, full - reduction).toFixed(2) });
}

export const hasMultiplePriceAdjustments = (adjustments: readonly unknown[] | null | undefined) =>
  (adjustments?.length ?? 0) > 1;
