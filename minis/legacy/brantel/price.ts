// What a bundle costs. It imports nothing, so that the store's cart reckons as the builder does.

export interface BundledLine {
  productGroupId: string;
  quantity: number;
  /** Of one, in hundredths of the shopper's currency. */
  cents: number;
}

export interface Discount {
  type: "tiered" | "percentage" | "fixed";
  /** Percent, or money as a decimal number. */
  amount?: number;
  /** The smallest first. */
  tiers?: readonly Tier[];
}

interface Tier {
  /** Items of the whole bundle. */
  min_qty: number;
  /** "percentage", or else it is money. */
  discount_type: string;
  discount_amount: number;
}

export interface PricedOffer {
  product_groups: readonly { id: string; min_qty?: number }[];
  discount: Discount;
}

const sum = (numbers: readonly number[]) => numbers.reduce((total, number) => total + number, 0);

type Counted = Pick<BundledLine, "productGroupId" | "quantity">;

export const countItems = (lines: readonly Counted[], groupId?: string) =>
  sum(
    lines
      .filter(({ productGroupId }) => groupId === undefined || productGroupId === groupId)
      .map(({ quantity }) => quantity),
  );

/** How many items the groups still need. What one has too many of doesn't help another. */
export const countMissing = ({ product_groups }: PricedOffer, lines: readonly Counted[]) =>
  sum(product_groups.map(({ id, min_qty = 0 }) => Math.max(0, min_qty - countItems(lines, id))));

/** What the bundle has reached, if anything. */
export function discountInForce(offer: PricedOffer, lines: readonly Counted[]) {
  const { type, amount = 0, tiers = [] } = offer.discount;
  if (type === "tiered") {
    const count = countItems(lines);
    const tier = tiers.filter(({ min_qty }) => min_qty <= count).at(-1);
    return tier && { amount: tier.discount_amount, isPercentage: tier.discount_type === "percentage" };
  }
  return countMissing(offer, lines) === 0 ? { amount, isPercentage: type === "percentage" } : undefined;
}

/** In hundredths: before the discount, and what it takes off. */
export function priceBundle(offer: PricedOffer, lines: readonly BundledLine[]) {
  const total = sum(lines.map(({ quantity, cents }) => quantity * cents));
  const { amount, isPercentage } = discountInForce(offer, lines) ?? { amount: 0, isPercentage: false };
  const reduction = Math.round(isPercentage ? (total * amount) / 100 : amount * 100);
  return { total, reduction: Math.min(total, reduction) };
}
