import type { BrandedPromiseStatusEnum } from "@app/schema";
import { format } from "@/core/i18n/format";
import { MMM_d } from "@/shop/orders/status/datePatterns";

interface Promised {
  status: BrandedPromiseStatusEnum | null;
  maximumEstimatedDeliveryTime: string | null;
}

interface Holder<Promise> {
  brandedPromises: readonly Promise[] | null;
}

const timeOf = ({ maximumEstimatedDeliveryTime: time }: Promised) => (time ? Date.parse(time) : Number.NaN);

/** What was promised of an order and came to this, the latest first. What can still be claimed hides what can't. */
export function getPromises<Promise extends Promised>(
  status: BrandedPromiseStatusEnum,
  holder: Holder<Promise> | null | undefined,
): Promise[] {
  const promises = holder?.brandedPromises ?? [];
  if (status === "INELIGIBLE" && promises.some((promise) => promise.status === "ELIGIBLE")) return [];
  return promises.filter((promise) => promise.status === status).sort((a, b) => timeOf(b) - timeOf(a) || 0);
}

/** The earliest of them with its day, such as "Mar 5". Null where it names none. */
export function getPromiseDate<Promise extends Promised>(
  status: BrandedPromiseStatusEnum,
  holder: Holder<Promise> | null | undefined,
) {
  const promise = getPromises(status, holder).at(-1);
  const date = format(promise?.maximumEstimatedDeliveryTime ?? "", MMM_d.en, { localePatterns: MMM_d });
  return promise && date ? { date, promise } : null;
}
