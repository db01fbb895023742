import { formatMoney, type MiniMoney } from "@app/minis-sdk";

type Money = Partial<MiniMoney> | null | undefined;
type Variant = { id?: string; price?: Money; compareAtPrice?: Money } | null | undefined;

/** Lists of variants come as such, or in pages. */
export interface PricedProduct {
  price?: Money;
  defaultVariantId?: string | null;
  variants?: readonly Variant[] | { edges?: readonly ({ node?: Variant } | null)[] | null } | null;
}

const variantsOf = ({ variants }: PricedProduct): readonly Variant[] =>
  Array.isArray(variants) ? variants : [];

/** By which products are sorted, whatever the currency. Infinity without a price. */
export function getProductPrice(product: PricedProduct): number {
  const pages = product.variants && "edges" in product.variants ? product.variants.edges : undefined;
  const amount =
    variantsOf(product)[0]?.price?.amount || pages?.[0]?.node?.price?.amount || product.price?.amount;
  const price = Number.parseFloat(amount || "");
  return Number.isNaN(price) ? Number.POSITIVE_INFINITY : price;
}

/** The cheapest first. */
export const sortProductsByPrice = <Product extends PricedProduct>(products: readonly Product[]): Product[] =>
  products
    .map((product) => ({ product, price: getProductPrice(product) }))
    // Infinity minus itself is no number.
    .sort((a, b) => (a.price === b.price ? 0 : a.price - b.price))
    .map(({ product }) => product);

const textOf = (money: Money) =>
  money?.amount ? formatMoney(money.amount, money.currencyCode || "USD") : undefined;

/** What the product costs, and what it cost before a reduction. */
export function priceTextsOf(product: PricedProduct): { price?: string; before?: string } {
  const variants = variantsOf(product);
  if (variants.length === 0) return { price: textOf(product.price) };
  const variant = variants.find((each) => each?.id === product.defaultVariantId) ?? variants[0];
  const price = variant?.price;
  const before = variant?.compareAtPrice;
  const isReduced = Number(price?.amount) < Number(before?.amount);
  return { price: textOf(price), before: isReduced ? textOf(before) : undefined };
}
