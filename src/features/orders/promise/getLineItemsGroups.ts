import { isTovoPromisePrediction, type Promised } from "@/features/orders/reports/brandedPromises";

interface Sent {
  deliveryAgreement: { id: string } | null;
}

const agreementOf = ({ deliveryAgreement }: Sent) => deliveryAgreement?.id;

/** Where it has no time, it comes first; where the time can't be read, last. */
function timeOf({ maximumEstimatedDeliveryTime: time }: Promised) {
  return time ? Date.parse(time) || Number.MAX_VALUE : 0;
}

/** Items below the promise that covers them, the earliest first, and at the end those that nothing was promised for. */
export function getLineItemsGroups<Item extends Sent, Promise extends Sent & Promised>(
  lineItems: readonly Item[],
  promises: readonly Promise[] | null | undefined,
) {
  // Nobody stands by a mere estimate.
  const kept = promises?.filter(isTovoPromisePrediction).sort((a, b) => timeOf(a) - timeOf(b)) ?? [];
  const groups: { promise?: Promise; lineItems: Item[] }[] = kept.map((promise) => ({
    promise,
    lineItems: lineItems.filter((item) => agreementOf(item) === agreementOf(promise)),
  }));
  const covered = new Set(kept.map(agreementOf));
  groups.push({ lineItems: lineItems.filter((item) => !covered.has(agreementOf(item))) });
  // Another package can hold all that a promise covers.
  return groups.filter((group) => group.lineItems.length > 0);
}
