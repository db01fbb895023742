import type { StoreOfferFragment } from "@/features/store/page/store.generated";

export type AutomaticDiscount = Extract<StoreOfferFragment, { __typename: "AutomaticDiscount" }>;

/** What a purchase must come to, as reports name it. */
export function determineDiscountMinRequirements({
  minimumRequirementAmount,
  minimumRequirementQuantity,
}: Pick<AutomaticDiscount, "minimumRequirementAmount" | "minimumRequirementQuantity">) {
  if (minimumRequirementAmount) return "min_purchase_amount";
  return minimumRequirementQuantity ? "min_purchase_quantity" : "none";
}

/** The sum or the percentage that comes off, as a number in a text. */
export const discountValueOf = ({
  discountAmount,
  discountPercentage,
}: Pick<AutomaticDiscount, "discountAmount" | "discountPercentage">) =>
  discountAmount?.amount || String(discountPercentage ?? "");
