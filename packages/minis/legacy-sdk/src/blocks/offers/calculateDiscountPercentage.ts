import type { MiniMoney } from "@app/minis-platform";

const wholeAmount = ({ amount }: MiniMoney) => Number.parseInt(amount, 10);

/** How much less an offer costs, in whole percent of whole amounts. "0" where there is nothing to take it from. */
export function calculateDiscountPercentage(fullPrice: MiniMoney, discountedPrice: MiniMoney) {
  const full = wholeAmount(fullPrice);
  const percentage = Math.round(((full - wholeAmount(discountedPrice)) / full) * 100);
  return Number.isFinite(percentage) ? String(percentage) : "0";
}
