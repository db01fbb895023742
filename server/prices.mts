// What a purchase costs once its plans, the offers and the codes are counted: the same in cart, checkout and receipt.
import { type BundledLine, priceBundle } from "../minis/legacy/brantel/price.ts";
import { centsFor, centsOf, currencyOf, moneyIn } from "./currencies.mts";
import { bundlesFor } from "./minis/places/brantel.mts";
import { bundleDiscountOf } from "./minis/velmoraBundles.mts";
import { productById, storeById, variantById } from "./samples/catalogue.mts";
import { offersOf, sellingPlansOf } from "./samples/productPages.mts";
import { offersOf as offersOfStore } from "./samples/storePages.mts";
import type { User } from "./sessions.mts";

export type PurchaseLine = {
  variantId: string;
  quantity: number;
  sellingPlanId?: string | null;
  /** Of one, in hundredths of the shopper's currency. Default: what it costs now. */
  cents?: number;
  /** What the shopper chose for it. */
  attributes?: unknown;
};
export type Purchase = { storeId: string; lines: PurchaseLine[]; discountCodes?: readonly string[] | null };

const productIdOf = ({ variantId }: Pick<PurchaseLine, "variantId">) =>
  variantById(variantId)?.product.id ?? "";

/** Absent for a single purchase. */
export function planOf(line: Pick<PurchaseLine, "variantId" | "sellingPlanId">) {
  const product = productById(productIdOf(line));
  return product && sellingPlansOf(product).find(({ sellingPlan }) => sellingPlan.id === line.sellingPlanId);
}

/** Before reductions, in hundredths of the shopper's currency. */
export function unitPrice(user: User, line: Omit<PurchaseLine, "quantity">) {
  const price = planOf(line)?.price ?? variantById(line.variantId)?.variant.price;
  return line.cents ?? (price ? centsFor(user, price) : 0);
}

export const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** Before and after all reductions, those of each line, and those of the whole purchase. As `unitPrice`. */
export function priceOf(user: User, { storeId, lines, discountCodes }: Purchase) {
  const currency = currencyOf(user).isoCode;
  const rounded = (cents: number) => centsOf(moneyIn(currency, cents));
  const full = lines.map((line) => line.quantity * unitPrice(user, line));
  const before = sum(full);
  const offers = offersFor({ storeId, lines }).filter(
    ({ offer: { minimumRequirementQuantity: pieces, minimumRequirementAmount: amount }, held }) =>
      held >= (pieces ?? 0) && before >= (amount ? centsFor(user, amount) : 0),
  );

  // Of several offers the best one counts.
  const lineReductions = lines.map((line, index) => {
    const percentages = offers
      .filter(({ productId }) => !productId || productId === productIdOf(line))
      .map(({ offer }) => offer.discountPercentage ?? 0);
    return rounded(((full[index] ?? 0) * Math.max(bundleDiscountOf(line, lines), ...percentages)) / 100);
  });
  let after = before - sum(lineReductions);
  const allocations: { code?: string; cents: number }[] = [];
  const takeOff = (cents: number, code?: string) => {
    allocations.push({ code, cents });
    after -= cents;
  };
  const amounts = offers.map(({ offer }) =>
    offer.discountAmount ? centsFor(user, offer.discountAmount) : 0,
  );
  const amount = Math.min(after, Math.max(0, ...amounts));
  if (amount) takeOff(amount);
  for (const { code, cents } of reductionsOfBundles(user, { lines, discountCodes })) {
    takeOff(after - rounded(after - Math.min(after, cents)), code);
  }
  const code = discountCodes?.find((each) => percentageOf(each));
  if (code) takeOff(rounded((after * percentageOf(code)) / 100), code);
  return { before, after, lineReductions, allocations, currency };
}

/** Of the stores' first orders, and of what the test mini sells. */
const percentages = new Map([
  ["WELCOME15", 15],
  ["TEST10", 10],
]);
const percentageOf = (code: string) => percentages.get(code.toUpperCase()) ?? 0;

/** Those that need no code, with how many pieces count for them. */
function offersFor({ storeId, lines }: Purchase) {
  const store = storeById(storeId);
  const ofStore = store ? offersOfStore(store) : [];
  const ofProducts = [...new Set(lines.map(productIdOf))].flatMap((productId) => {
    const product = productById(productId);
    const held = sum(lines.filter((line) => productIdOf(line) === productId).map(({ quantity }) => quantity));
    return product ? offersOf(product).map((offer) => ({ offer, productId, held })) : [];
  });
  const all = [...ofStore.map((offer) => ({ offer, productId: undefined, held: Infinity })), ...ofProducts];
  return all.flatMap(({ offer, ...rest }) => ("discountClass" in offer ? [{ offer, ...rest }] : []));
}

/** By the codes that came with them into the cart. */
const reductionsOfBundles = (user: User, { lines, discountCodes }: Omit<Purchase, "storeId">) =>
  bundlesFor(user).flatMap(({ code, offer }) => {
    if (!discountCodes?.includes(code)) return [];
    const bundled = lines.flatMap((line): BundledLine | [] => {
      const productId = Number(productIdOf(line));
      const group = offer.product_groups.find(({ products }) =>
        products.some(({ corvane_id }) => corvane_id === productId),
      );
      return group ? { productGroupId: group.id, quantity: line.quantity, cents: unitPrice(user, line) } : [];
    });
    const { reduction } = priceBundle(offer, bundled);
    return reduction ? { code, cents: reduction } : [];
  });
