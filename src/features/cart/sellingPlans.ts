import type { SellingPlanInterval } from "@app/schema";
import { isEqual } from "es-toolkit/predicate/isEqual";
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

interface PriceAdjustment {
  adjustmentValue?: AdjustmentValue | null;
}

/** Whether later payments come to another amount than the first. A plan can name the same reduction for both. */
export const hasMultiplePriceAdjustments = (adjustments: readonly PriceAdjustment[] | null | undefined) =>
  !!adjustments?.some(({ adjustmentValue }) => !isEqual(adjustmentValue, adjustments[0]?.adjustmentValue));
