import type { Discount } from "../store/settings";

/** Of a cheap variant, an amount off can be more than it costs: then it costs nothing. */
export function getDiscountedPrice(
  type: Discount["type"],
  value: number | null | undefined,
  price: number,
): number {
  if (!value) return price;
  if (type === "amount") return Math.max(0, price - value);
  if (type === "percent") return Math.max(0, price - (value / 100) * price);
  return price;
}

interface PricedVariant {
  price?: { amount: string; currencyCode: string } | null;
  compareAtPrice?: { amount: string } | null;
}

/** What a variant costs with the offer, and what stands struck through beside it. Nothing without a price. */
export function pricesOf(variant: PricedVariant | null, discount: Discount | null | undefined) {
  const { amount, currencyCode } = variant?.price ?? {};
  if (!amount || !currencyCode) return undefined;
  const { type = "none", value } = discount ?? {};
  const own = Number(amount);
  const former = type === "compare_at_price" ? Number(variant?.compareAtPrice?.amount) : own;
  // Some stores leave a former price that is lower than today's.
  const isReduction = type === "compare_at_price" ? former > own : type !== "none";
  return {
    currencyCode,
    now: getDiscountedPrice(type, value, own),
    was: isReduction ? former : undefined,
  };
}
