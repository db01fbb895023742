import { bugsnag } from "@/core/crash/bugsnag";
import { t } from "@/core/i18n/translator";
import { formatMoneyV2, type MoneyV2, parseValue } from "@/core/money";

type Days = number | null | undefined;

export const secondsToDays = (seconds: number) => Math.ceil(seconds / 3600 / 24);

const isPresent = (days: Days): days is number => days !== undefined && days !== null;

/** What the delivery costs and how long it takes, in a few words; null when nothing is known. */
export function formatDeliveryInfo(
  shippingCost: MoneyV2 | null | undefined,
  minDeliveryDays: Days,
  maxDeliveryDays: Days,
): string | null {
  const isRange = isPresent(maxDeliveryDays) && maxDeliveryDays !== minDeliveryDays;
  const min = isRange && minDeliveryDays === 0 ? 1 : minDeliveryDays;
  const isShort = !!shippingCost && Math.max(min ?? 0, maxDeliveryDays ?? 0) >= 10;
  const deliveryRange = rangeText(min, maxDeliveryDays, isShort);
  if (!shippingCost) return deliveryRange;

  const length = isShort ? "Short" : "Long";
  if (parseValue(shippingCost.amount) === 0) {
    if (!deliveryRange) return t("Store.ShippingFacts.Trust.FreeShipping.WithoutDeliveryRange");
    return t(`Store.ShippingFacts.Trust.FreeShipping.WithDeliveryRange.${length}`, { deliveryRange });
  }
  const cost = formatMoneyV2(shippingCost).replace(".00", "");
  if (!deliveryRange) {
    return t("Store.ShippingFacts.Trust.ShippingCost.WithoutDeliveryRange", { shippingCost: cost });
  }
  return t(`Store.ShippingFacts.Trust.ShippingCost.WithDeliveryRange.${length}`, {
    shippingCost: cost,
    deliveryRange,
  });
}

function rangeText(min: Days, max: Days, isShort: boolean) {
  if (!isPresent(min) && !isPresent(max)) return null;
  const length = isShort ? "Short" : "Long";
  if (max === 0) return t("Store.ShippingFacts.Trust.DeliverySameDay");
  if (isPresent(min) && isPresent(max) && min !== max) {
    return t(`Store.ShippingFacts.Trust.DeliveryRange${length}`, {
      minDeliveryDays: min,
      maxDeliveryDays: max,
    });
  }
  const deliveryDays = min ?? max;
  if (deliveryDays) {
    return t(`Store.ShippingFacts.Trust.DeliveryDays${length}`, { deliveryDays, count: deliveryDays });
  }
  bugsnag.error(new Error("No delivery days provided to formatDeliveryRange."));
  return null;
}
