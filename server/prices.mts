// What a purchase costs once its plans, the offers and the codes are counted: the same in cart, checkout and receipt.
import { productById, storeById, variantById } from "./samples/catalogue.mts";
import { offersOf, sellingPlansOf } from "./samples/productPages.mts";
import { offersOf as offersOfStore } from "./samples/storePages.mts";

export type PurchaseLine = { variantId: string; quantity: number; sellingPlanId?: string | null };
export type Purchase = { storeId: string; lines: PurchaseLine[]; discountCodes?: readonly string[] };

const productIdOf = ({ variantId }: PurchaseLine) => variantById(variantId)?.product.id ?? "";

/** Absent for a single purchase. */
export function planOf(line: PurchaseLine) {
  const product = productById(productIdOf(line));
  return product && sellingPlansOf(product).find(({ sellingPlan }) => sellingPlan.id === line.sellingPlanId);
}

/** Of one piece, before reductions. */
export function pieceCents(line: PurchaseLine) {
  const price = planOf(line)?.price ?? variantById(line.variantId)?.variant.price;
  return centsIn(price);
}

const centsIn = (money: { amount: string } | null | undefined) =>
  Math.round(Number(money?.amount ?? 0) * 100);
const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

/** In cents: before and after all reductions, those of each line, and those of the whole purchase. */
export function priceOf({ storeId, lines, discountCodes = [] }: Purchase) {
  const full = lines.map((line) => line.quantity * pieceCents(line));
  const before = sum(full);
  const offers = offersFor({ storeId, lines }).filter(
    ({ offer, pieces }) =>
      pieces >= (offer.minimumRequirementQuantity ?? 0) && before >= centsIn(offer.minimumRequirementAmount),
  );

  // Of several offers the best one counts.
  const lineReductions = lines.map((line, index) => {
    const percentages = offers
      .filter(({ productId }) => !productId || productId === productIdOf(line))
      .map(({ offer }) => offer.discountPercentage ?? 0);
    return Math.round(((full[index] ?? 0) * Math.max(0, ...percentages)) / 100);
  });
  let after = before - sum(lineReductions);
  const allocations: { code?: string; cents: number }[] = [];
  const takeOff = (cents: number, code?: string) => {
    allocations.push({ code, cents });
    after -= cents;
  };
  const amount = Math.max(0, ...offers.map(({ offer }) => centsIn(offer.discountAmount)));
  if (amount) takeOff(Math.min(amount, after));
  const code = discountCodes.find((each) => /^WELCOME15$/i.test(each));
  if (code) takeOff(Math.round(after * 0.15), code);
  return { before, after, lineReductions, allocations };
}

/** Those that need no code, with the pieces that count for them. */
function offersFor({ storeId, lines }: Purchase) {
  const store = storeById(storeId);
  const ofStore = store ? offersOfStore(store) : [];
  const ofProducts = [...new Set(lines.map(productIdOf))].flatMap((productId) => {
    const product = productById(productId);
    const pieces = sum(
      lines.filter((line) => productIdOf(line) === productId).map(({ quantity }) => quantity),
    );
    return product ? offersOf(product).map((offer) => ({ offer, productId, pieces })) : [];
  });
  const all = [...ofStore.map((offer) => ({ offer, productId: undefined, pieces: Infinity })), ...ofProducts];
  return all.flatMap(({ offer, ...rest }) => ("discountClass" in offer ? [{ offer, ...rest }] : []));
}
